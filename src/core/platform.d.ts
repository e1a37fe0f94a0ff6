// The few names that the browser and Node both offer. Pure logic may use these and nothing else of its surroundings.

declare const crypto: {
  randomUUID?(): string;
  getRandomValues<T extends Uint8Array>(array: T): T;
};
declare class TextEncoder {
  encode(text?: string): Uint8Array<ArrayBuffer>;
  encodeInto(text: string, target: Uint8Array): { read: number; written: number };
}
declare class TextDecoder {
  constructor(label?: string, options?: { fatal?: boolean; ignoreBOM?: boolean });
  decode(bytes?: ArrayBufferView | ArrayBuffer): string;
}
declare function atob(text: string): string;
declare function btoa(text: string): string;
declare function structuredClone<T>(value: T): T;
declare function setTimeout(run: () => void, ms?: number): unknown;
declare function clearTimeout(id: unknown): void;
