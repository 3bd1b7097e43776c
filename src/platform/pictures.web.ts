import { files } from './files'
import type { Pictures } from './pictures'
import { fitted, keptArea, turned } from './pictureSize'

export const pictures: Pictures = {
  async toJpeg(uri, quality, edit = {}) {
    const picture = await createImageBitmap(new Blob([await files.read(uri)]))
    const area = keptArea(picture, edit)
    const { width, height } = fitted(area, edit)
    const canvas = new OffscreenCanvas(width, height)
    const pen = canvas.getContext('2d')
    if (!pen) throw new Error('No canvas to draw on')
    // JPEG knows no transparency: it would turn black.
    pen.fillStyle = 'white'
    pen.fillRect(0, 0, width, height)
    pen.imageSmoothingQuality = 'high'
    const whole = turned(picture, edit.turns)
    pen.scale(width / area.width, height / area.height)
    pen.translate(whole.width / 2 - area.originX, whole.height / 2 - area.originY)
    pen.rotate(((edit.turns ?? 0) * Math.PI) / 2)
    pen.drawImage(picture, -picture.width / 2, -picture.height / 2)
    picture.close()
    // Drawing and encoding each hold the screen up for a moment, so it gets a frame in between.
    await new Promise((resolve) => setTimeout(resolve, 20))
    const jpeg = await canvas.convertToBlob({ type: 'image/jpeg', quality })
    return new Uint8Array(await jpeg.arrayBuffer())
  },
}
