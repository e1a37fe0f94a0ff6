/**
 * Types every import ending in "?packed" as a default-exported text.
 */
declare module "*?packed" {
  const text: string;
  export default text;
}
