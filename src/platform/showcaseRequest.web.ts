import type * as Phone from './showcaseRequest'

const section = new URLSearchParams(location.search).get('showcase')

export const showcaseRequest: typeof Phone.showcaseRequest =
  section === null ? undefined : { section: section || undefined }
