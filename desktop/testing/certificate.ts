// A certificate for "localhost" that only tests trust; nothing else uses its key.

import { getCACertificates, setDefaultCACertificates } from "node:tls";

export const KEY = `-----BEGIN PRIVATE KEY-----
MIGHAgEAMBMGByqGSM49AgEGCCqGSM49AwEHBG0wawIBAQQgPD/oZDtC6bI5d4ng
l+Ae56l0DaDcFWe0qz/yiFVfGM2hRANCAATQ9/G+zyda5smZlC5NzhePza6MioHa
oB2p6oq2C5kk/vo2//al0aQ5HvcjCfQOud6pJFjB5gfg7oPvNXgc883W
-----END PRIVATE KEY-----`;

export const CERTIFICATE = `-----BEGIN CERTIFICATE-----
MIIBbjCCAROgAwIBAgIBATAKBggqhkjOPQQDAjAXMRUwEwYDVQQDDAxQZWxtb3Ig
dGVzdHMwIBcNMjAwMTAxMDAwMDAwWhgPMjEyMDAxMDEwMDAwMDBaMBcxFTATBgNV
BAMMDFBlbG1vciB0ZXN0czBZMBMGByqGSM49AgEGCCqGSM49AwEHA0IABND38b7P
J1rmyZmULk3OF4/NroyKgdqgHanqirYLmST++jb/9qXRpDke9yMJ9A653qkkWMHm
B+Dug+81eBzzzdajTjBMMA8GA1UdEwEB/wQFMAMBAf8wGgYDVR0RBBMwEYIJbG9j
YWxob3N0hwR/AAABMB0GA1UdDgQWBBTgpgpZ9kMM6hVpSZlLncxeKFsPgDAKBggq
hkjOPQQDAgNJADBGAiEA4Y8n+LSuaNCcyXPPfmz/xIfCba4wRpSsMSQaLUlu6hoC
IQCq0XhHo+YIu6zTMs+hVPM9hE9m/44aHfJtiSkyMzOZ/A==
-----END CERTIFICATE-----`;

/** From here on this process takes the certificate for a real one. */
export function trustCertificate(): void {
  setDefaultCACertificates([...getCACertificates(), CERTIFICATE]);
}
