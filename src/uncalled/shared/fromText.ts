// What a text stands for: a moment, a file, an environment.
import { datetimeFromString, formatDate } from '@/foundation/dates'
import { withExtension } from '@/foundation/files'
import { generateStringIdentifier } from '@/foundation/identifiers'
import { files } from '@/platform/files'
import { getEnvName, type envNames } from '@/shared/common-mobile/config/environments'

export const formatDateTime = (text: string, mask: string) => formatDate(datetimeFromString(text), mask)

/** Gives the address of a new file, even when one was made from this name before. */
export async function base64ToCacheFile(fileName: string, base64: string, extension: string) {
  const binary = atob(base64)
  const bytes = new Uint8Array(binary.length).map((_, index) => binary.charCodeAt(index))
  return files.write('cache', withExtension(`${fileName}-${generateStringIdentifier()}`, extension), bytes)
}

export function assertEnvName(value: unknown): asserts value is keyof typeof envNames {
  if (typeof value !== 'string' || !getEnvName(value)) throw new Error(`Invalid env: ${value}`)
}
