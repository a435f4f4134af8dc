/**
 * A deep copy of a tree of lists and records, by own fields alone: defaults that a record falls back to stay
 * behind, and null becomes an empty record.
 */
export function deepClone<T>(value: T): T {
  if (Array.isArray(value)) return value.map(deepClone) as T;
  if (typeof value !== 'object' || ArrayBuffer.isView(value)) return value;
  const copy: Record<string, unknown> = {};
  for (const [key, field] of Object.entries(value ?? {})) copy[key] = deepClone(field);
  return copy as T;
}

/** Whether the value is a JSON text of an object or a list. */
export function isJSON(value: unknown): boolean {
  if (typeof value !== 'string') return false;
  try {
    const parsed: unknown = JSON.parse(value);
    return typeof parsed === 'object' && parsed !== null;
  } catch {
    return false;
  }
}

/** "number", "string", "boolean", "function", "undefined"; "Array", "Object", "Date", "Null" and the like. */
export function getTypeName(value: unknown): string {
  return typeof value === 'object' ? Object.prototype.toString.call(value).slice(8, -1) : typeof value;
}

/** The last `width` characters of the number behind as many zeros as it takes. */
export function padZero(value: number, width = 1): string {
  if (!width) return String(value);
  return ('0'.repeat(width - 1) + value).slice(-width).replace(/\s/g, '');
}
