import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex } from '@noble/hashes/utils.js'
import type { Context } from 'hono'
import type { ZodType } from 'zod'
import { checked, found, refuse } from '../http'
import type { Area } from '../world'

export type Bytes = Uint8Array<ArrayBuffer>

export interface UploadedFile {
  fileName: string
  /** Told by the content, whatever the sender says. */
  contentType: string
  bytes: Bytes
}

export const MAX_UPLOAD_BYTES = 20 * 1024 * 1024

const SIGNATURES = {
  'application/pdf': /^%PDF-/,
  'image/png': /^\x89PNG/,
  'image/jpeg': /^\xff\xd8\xff/,
  'image/webp': /^RIFF.{4}WEBP/s,
  'image/heic': /^.{4}ftyp(hei[cx]|m[is]f1)/s,
}

export const digest = (bytes: Bytes) => bytesToHex(sha256(bytes))

async function accept(file: File): Promise<UploadedFile> {
  if (file.size === 0) refuse(400, 400, 'EMPTY_FILE')
  if (file.size > MAX_UPLOAD_BYTES) refuse(413, 413, 'FILE_TOO_LARGE')
  const bytes = new Uint8Array(await file.arrayBuffer())
  const start = String.fromCharCode(...bytes.subarray(0, 12))
  const [contentType] =
    Object.entries(SIGNATURES).find(([, signature]) => signature.test(start)) ??
    refuse(415, 415, 'UNSUPPORTED_FILE_TYPE')
  return { fileName: file.name, contentType, bytes }
}

/**
 * A multipart body: PDFs or pictures by the names of their parts, and text fields that must fit the schema.
 * `order` holds the names of all parts as they came.
 */
export async function readParts<Fields>(c: Context, schema: ZodType<Fields>) {
  const form = await c.req.raw.formData().catch(() => refuse(400, 400, 'NOT_A_MULTIPART_FORM'))
  const texts: Record<string, string> = {}
  const files: [string, File][] = []
  const order: string[] = []
  for (const [name, value] of form as unknown as Iterable<[string, string | File]>) {
    order.push(name)
    if (typeof value === 'string') texts[name] = value
    else files.push([name, value])
  }
  const fields = checked(texts, schema)
  const parts = await Promise.all(files.map(async ([name, file]) => ({ name, file: await accept(file) })))
  return { fields, parts, order }
}

/** The same, with at least one file, whatever its part is called. */
export async function readUpload<Fields>(c: Context, schema: ZodType<Fields>) {
  const { fields, parts, order } = await readParts(c, schema)
  if (parts.length === 0) refuse(400, 400, 'NO_FILE')
  return { fields, files: parts.map(({ file }) => file), order }
}

export const fileAnswer = (content: Bytes | string, contentType: string) =>
  new Response(content, { headers: { 'Content-Type': contentType, 'Cache-Control': 'no-store' } })

export interface Arrival extends UploadedFile {
  /** The id of the document that it became. */
  id: number
  path: string
  fields: object
}

/** Every file that was accepted, oldest first. */
export const arrivals = (): Arrival[] => []

/** `GET /local/uploads` tells what has arrived, `GET /local/uploads/:id` gives the bytes. */
export const uploads: Area = (world) => {
  const all = world.state(arrivals)
  world.local
    .get('/uploads', (c) =>
      c.json(all.map(({ bytes, ...file }) => ({ ...file, size: bytes.length, sha256: digest(bytes) }))),
    )
    .get('/uploads/:id', (c) => {
      const { bytes, contentType } = found(all.find(({ id }) => String(id) === c.req.param('id')))
      return fileAnswer(bytes, contentType)
    })
}
