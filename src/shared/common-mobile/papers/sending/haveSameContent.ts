import { files } from '@/platform/files'

/** Of two local files. One that can't be read is like no other. */
export async function haveSameContent(oneUri: string, otherUri: string) {
  try {
    if ((await files.size(oneUri)) !== (await files.size(otherUri))) return false
    const [one, other] = await Promise.all([files.read(oneUri), files.read(otherUri)])
    return one.every((byte, index) => byte === other[index])
  } catch {
    return false
  }
}
