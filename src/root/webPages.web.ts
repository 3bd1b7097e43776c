import { createElement, lazy } from 'react'
import type * as Phone from './webPages'

/** What the gallery shows of the insurer's web pages, by the section's name. */
export const webPages: typeof Phone.webPages = {
  coverage: createElement(lazy(() => import('@/web/coverage/showcase'))),
  page: createElement(lazy(() => import('@/web/sample-page/SamplePage'))),
}
