import type { ChosenPhoto, Pickers } from './pickers'

interface Wanted {
  types: readonly string[]
  multiple?: boolean
  /** A phone's browser then opens that camera. Others choose a file. */
  capture?: 'user' | 'environment'
}

const choose = ({ types, ...wanted }: Wanted) =>
  new Promise<ChosenPhoto[] | undefined>((resolve) => {
    const input = Object.assign(document.createElement('input'), {
      type: 'file',
      accept: types.join(),
      hidden: true,
      ...wanted,
    })
    function settle() {
      const files = [...(input.files ?? [])]
      input.remove()
      const chosen = files.map((file) => ({
        uri: URL.createObjectURL(file),
        name: file.name,
        size: file.size,
        type: file.type,
      }))
      resolve(chosen.length ? chosen : undefined)
    }
    input.addEventListener('change', settle)
    input.addEventListener('cancel', settle)
    // Safari reports nothing from an input that isn't in the page.
    document.body.append(input)
    input.click()
  })
const first = (chosen: ChosenPhoto[] | undefined) => chosen?.[0]
const types = ['image/*']

export const pickers: Pickers = {
  photo: () => choose({ types }).then(first),
  photos: async (limit) => (await choose({ types, multiple: true }))?.slice(0, limit),
  takePhoto: (camera) => choose({ types, capture: camera === 'front' ? 'user' : 'environment' }).then(first),
  file: (wanted) => choose({ types: wanted }).then(first),
}
