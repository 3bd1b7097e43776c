import { html } from 'hono/html'
import { frames } from '../fr/glasses/frames'
import { documentOf } from './page'

/** By their ids in the try-on: which frame a model is, and its picture. */
const models = Object.fromEntries(
  frames.flatMap((frame) => {
    const name = `${frame.name}, ${frame.colorName}`
    const model = (id: string | null | undefined, clipOn: boolean) => {
      const picture = frame.images.find(
        ({ type, isClipOn }) => type === 'front' && isClipOn === clipOn,
      )?.largeUri
      return id && picture ? [[id, { name, picture: `/outside/media/${picture}.svg` }]] : []
    }
    return [...model(frame.vtoId, false), ...model(frame.clipOnVtoId, true)]
  }),
)

/** Films its visitor and lays a frame over the picture. The app tells it which, or its own address does. */
export const tryOnPage = (hint: string | undefined) =>
  documentOf(
    'Try-on',
    'tryOn',
    html`<main data-models="${JSON.stringify(models)}">
      <video autoplay muted playsinline aria-hidden="true"></video>
      <img alt="" hidden />
      <p role="status"></p>
      ${hint ? html`<small>${hint}</small>` : ''}
    </main>`,
  )
