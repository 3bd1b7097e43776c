import { files } from './files'

/** The picker's own copy: whoever takes it removes it. */
export interface Chosen {
  uri: string
  name?: string
  /** In bytes. */
  size: number
}

/** The system's choosers. Each gives nothing when the member cancels. A browser opens one only during a press. */
export interface Pickers {
  photo(): Promise<Chosen | undefined>
  /** `types` are MIME types, or families such as "image/*". Some choosers let other files through. */
  file(types: readonly string[]): Promise<Chosen | undefined>
}

const chosen = async (uri: string, name?: string | null) => ({
  uri,
  name: name ?? undefined,
  size: await files.size(uri),
})

export const pickers: Pickers = {
  async photo() {
    const { launchImageLibraryAsync } = await import('expo-image-picker')
    // The system's picker needs no permission: the app sees only the photo that is chosen.
    const [photo] = (await launchImageLibraryAsync({ mediaTypes: 'images' })).assets ?? []
    return photo && chosen(photo.uri, photo.fileName)
  },

  async file(types) {
    const { getDocumentAsync } = await import('expo-document-picker')
    const [file] = (await getDocumentAsync({ type: [...types], copyToCacheDirectory: true })).assets ?? []
    return file && chosen(file.uri, file.name)
  },
}
