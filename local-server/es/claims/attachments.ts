import type { Context } from 'hono'
import type { ZodType } from 'zod'
import { readParts } from '../../common/uploads'
import { refuse } from '../../http'

/** The fields of a request and its files, in order. Every file's part is named "attachment". */
export async function readAttachments<Fields>(c: Context, schema: ZodType<Fields>) {
  const { fields, parts } = await readParts(c, schema)
  const files = parts.map(({ name, file }) =>
    name === 'attachment' ? file : refuse(400, 400, `UNKNOWN_PART: ${name}`),
  )
  return { fields, files }
}
