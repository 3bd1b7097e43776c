import { factsOfPdf, kindOfPdf, toPdf, toSvg, type Paper } from './paper'
import { digest, fileAnswer, type Bytes, type UploadedFile } from './uploads'

/** What a document looks like: a paper that is drawn when first asked for, or a file. */
export type Content = Paper | Pick<UploadedFile, 'bytes' | 'contentType'>

export class StoredFile {
  readonly contentType: string
  readonly hasThumbnail: boolean
  private bytes?: Bytes
  private hash?: string

  constructor(private readonly content: Content) {
    this.contentType = 'bytes' in content ? content.contentType : 'application/pdf'
    this.hasThumbnail = !('bytes' in content) || this.contentType.startsWith('image/')
  }

  /** What the server's reading recognises in it. Nothing in a photo. */
  get kind() {
    return 'bytes' in this.content ? kindOfPdf(this.content.bytes) : this.content.kind
  }

  /** Whom and which day it names, as it is written there. A photo tells nothing. */
  get facts() {
    return 'bytes' in this.content ? factsOfPdf(this.content.bytes) : this.content.facts
  }

  /** The path under the API's host. */
  uri(name: string | number) {
    return `/files/${name}.${this.contentType.split('/')[1]}`
  }

  /** Nobody can hold a copy of a paper that was never drawn. */
  hasDigest(hash: string) {
    const bytes = 'bytes' in this.content ? this.content.bytes : this.bytes
    return !!bytes && (this.hash ??= digest(bytes)) === hash
  }

  async answer() {
    this.bytes ??= 'bytes' in this.content ? this.content.bytes : await toPdf(this.content)
    return fileAnswer(this.bytes, this.contentType)
  }

  thumbnail() {
    return 'bytes' in this.content ? this.answer() : fileAnswer(toSvg(this.content), 'image/svg+xml')
  }
}
