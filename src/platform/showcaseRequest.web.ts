import type * as Phone from './showcaseRequest'

export const isShowcaseRequested: typeof Phone.isShowcaseRequested = new URLSearchParams(location.search).has(
  'showcase',
)
