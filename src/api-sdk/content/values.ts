// The small values that content records of every area share.
import { flag, maybe, nullable, number, record, text, type ValueOf } from './fields'

export const contentImage = record({
  url: text,
  filename: text,
  /** Serves as the key of a picture in a list. */
  md5: text,
  blurhash: text,
  height: number,
  width: number,
  /** Fractions of the width and the height. */
  focalPoint: record({ x: number, y: number }),
})
export type ContentImage = ValueOf<typeof contentImage>

export const contentColor = record({ alpha: number, blue: number, green: number, red: number, hex: text })
export type ContentColor = ValueOf<typeof contentColor>

export const contentFile = record({ url: text, filename: text, md5: text })
export type ContentFile = ValueOf<typeof contentFile>

export const filterTag = record({
  id: text,
  slug: text,
  label: text,
  shortLabel: maybe(text),
  category: text,
  position: number,
})
export type ContentFilterTag = ValueOf<typeof filterTag>

/** Stands in place of the kind's own label and icon. */
export const typeLabel = record({ label: text, icon: text })
export type ContentTypeLabel = ValueOf<typeof typeLabel>

export const contentVideo = record({
  blurhash: text,
  height: number,
  width: number,
  /** The length is in seconds. The still's address takes "?time=0" for the first picture. */
  video: record({ duration: number, streamingUrl: text, thumbnailUrl: text }),
})
export type ContentVideo = ValueOf<typeof contentVideo>

export const subtitleFile = record({ url: text })

export const subtitleLocale = record({ locale: text, value: nullable(subtitleFile) })
export type ContentSubtitleLocale = ValueOf<typeof subtitleLocale>

/** A text of a reminder. Title and message are templates. */
export const reminder = record({
  id: text,
  title: nullable(text),
  message: text,
  /** Separated by commas. */
  tags: text,
  showsCoachPicture: flag,
})
export type HealthProgramReminder = ValueOf<typeof reminder>
