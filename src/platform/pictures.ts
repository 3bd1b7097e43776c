import { files } from './files'
import { fitted, keptArea, type PictureEdit } from './pictureSize'

export interface Pictures {
  /** Upright, no larger than `fitted` says, without metadata. `quality` runs from 0 to 1. Fails for what is no picture. */
  toJpeg(uri: string, quality: number, edit?: PictureEdit): Promise<Uint8Array<ArrayBuffer>>
}

export const pictures: Pictures = {
  async toJpeg(uri, quality, edit = {}) {
    const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator')
    const context = ImageManipulator.manipulate(await files.displayUri(uri))
    // A decoded photo takes tens of megabytes of native memory, which the garbage collector doesn't see.
    const held: { release(): void }[] = [context]
    try {
      const original = await context.renderAsync()
      held.push(original)
      const area = keptArea(original, edit)
      if (edit.turns) context.rotate(90 * edit.turns)
      const resized = await context.crop(area).resize(fitted(area, edit)).renderAsync()
      held.push(resized)
      const saved = await resized.saveAsync({ format: SaveFormat.JPEG, compress: quality })
      return await files.read(saved.uri).finally(() => files.remove(saved.uri))
    } finally {
      for (const object of held) object.release()
    }
  },
}
