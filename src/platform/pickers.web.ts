import type { Chosen, Pickers } from './pickers'

const choose = (types: readonly string[]) =>
  new Promise<Chosen | undefined>((resolve) => {
    const input = Object.assign(document.createElement('input'), {
      type: 'file',
      accept: types.join(),
      hidden: true,
    })
    function settle() {
      const file = input.files?.[0]
      input.remove()
      resolve(file && { uri: URL.createObjectURL(file), name: file.name, size: file.size })
    }
    input.addEventListener('change', settle)
    input.addEventListener('cancel', settle)
    // Safari reports nothing from an input that isn't in the page.
    document.body.append(input)
    input.click()
  })

export const pickers: Pickers = { photo: () => choose(['image/*']), file: choose }
