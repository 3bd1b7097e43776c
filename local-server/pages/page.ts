/*
 * Holds the frame that the other pages share. `documentOf` makes the whole document, `toolPage`
 * adds a heading and the links back, and the two small helpers keep row texts and app addresses
 * alike. The `name` given to `documentOf` picks a style sheet and a script at once, so a new name
 * needs both files.
 */
import { html } from 'hono/html'

/** Styles and scripts lie in public/local-pages. */
export const documentOf = (title: string, name: string, body: unknown) =>
  html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <link rel="icon" href="/logo.svg" />
        <link rel="preload" href="/fonts/figtree.woff2" as="font" type="font/woff2" crossorigin />
        <link rel="stylesheet" href="/local-pages/base.css" />
        <link rel="stylesheet" href="/local-pages/${name}.css" />
        <script type="module" src="/local-pages/${name}.js"></script>
      </head>
      <body>
        ${body}
      </body>
    </html>`

/** A page behind the app. It stands alone, or beside the app in the start page. */
export const toolPage = (title: string, content: unknown) =>
  documentOf(
    title,
    'tool',
    html`<main>
      <h1>${title}</h1>
      ${content}
      <nav><a href="/app">Open the app</a><a href="/">Sample members</a></nav>
    </main>`,
  )

/**
 * Spans rather than blocks, so that it may stand inside a link or a button.
 */
export const rowTexts = (title: string, line: string) =>
  html`<span><strong>${title}</strong> <small>${line}</small></span>`

/**
 * A missing or empty link opens the app without a `link` parameter.
 */
export const appWith = (link?: string) => (link ? `/app?link=${encodeURIComponent(link)}` : '/app')
