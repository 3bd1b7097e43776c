export const encodeText = (text: string) => new TextEncoder().encode(text)
export const decodeText = (bytes: Uint8Array) => new TextDecoder().decode(bytes)

export const areUint8ArrayEquals = (a: Uint8Array, b: Uint8Array) =>
  a.length === b.length && a.every((byte, index) => byte === b[index])

export async function toBytes(data: string | Uint8Array | Blob): Promise<Uint8Array> {
  if (typeof data === 'string') return encodeText(data)
  if (ArrayBuffer.isView(data)) return data
  // React Native's own Blob has no arrayBuffer().
  return new Uint8Array(await (data.arrayBuffer?.() ?? new Response(data).arrayBuffer()))
}
