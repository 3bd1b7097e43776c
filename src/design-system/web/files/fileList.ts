import type { Language } from '@/foundation/texts'

/** The same for a file that is chosen again, but not for another version of it. */
export const fileKey = ({ name, size, lastModified }: File) => `${name}/${size}/${lastModified}`

/** The list after a drop. A field for one file takes the first, in place of the one it had. */
export function addFiles(list: File[], added: File[], allowMultipleFiles: boolean) {
  if (!allowMultipleFiles) return added.slice(0, 1)
  const all = [...list, ...added]
  const keys = all.map(fileKey)
  return all.filter((_, index) => keys.indexOf(keys[index] ?? '') === index)
}

const units = ['byte', 'kilobyte', 'megabyte', 'gigabyte']

/** As people read it: "1,3 Mo". */
export function filesize(bytes: number, language: Language) {
  const step = Math.min(Math.floor(Math.log10(Math.max(bytes, 1)) / 3), units.length - 1)
  // Short, English has "14 byte".
  const unitDisplay = step ? 'short' : 'long'
  const format = { style: 'unit', unit: units[step], unitDisplay, maximumFractionDigits: 1 } as const
  return new Intl.NumberFormat(language, format).format(bytes / 1000 ** step)
}
