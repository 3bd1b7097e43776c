/** What the address's fragment says, as a query: "#modal=cover&anchor=dental". */
export interface ModalParams {
  /** The full-width modal that is open. */
  modal?: string
  sidebar?: string
  video?: string
  /** The id of what the open modal is scrolled to. */
  anchor?: string
  [other: string]: string | undefined
}

const overlays = ['modal', 'sidebar', 'video'] as const

const filled = (params: ModalParams): ModalParams =>
  Object.fromEntries(Object.entries(params).filter(([, value]) => value))

export const parseHash = (hash: string): ModalParams =>
  filled(Object.fromEntries(new URLSearchParams(hash.replace('#', ''))))

const toHash = (params: ModalParams) => {
  const query = String(new URLSearchParams(params as Record<string, string>))
  return query && `#${query}`
}

/** For each open overlay, how many steps back the page stands without it. Unknown for one that a link has opened. */
type Depths = { [Overlay in (typeof overlays)[number]]?: number }

interface Place {
  hash: string
  state?: unknown
}

interface Return {
  back: number
  /** What is then to change there. */
  rest: ModalParams
}

interface Entry {
  hash: string
  state: object
  replace: boolean
}

/**
 * Where changed parameters lead. Opening an overlay adds an entry to the history, and closing it goes back to before
 * it, or else Back would have to be pressed once for each that was ever open. All other changes stay in the entry.
 */
export function stepTo({ hash, state }: Place, changes: ModalParams): Return | Entry | undefined {
  const before = parseHash(hash)
  const after = filled({ ...before, ...changes })
  if (after.modal !== before.modal && !changes.anchor) delete after.anchor
  // An anchor is gone to once more when it is asked for again.
  if (toHash(after) === toHash(before) && !changes.anchor) return undefined

  const { overlayDepths = {}, ...others } = (state ?? {}) as { overlayDepths?: Depths }
  const entry = (depths: Depths, replace: boolean): Entry => ({
    hash: toHash(after),
    state: { ...others, overlayDepths: depths },
    replace,
  })

  if (overlays.some((name) => after[name] && after[name] !== before[name])) {
    const depths = overlays
      .filter((name) => after[name])
      .map((name) => [name, before[name] ? overlayDepths[name] && overlayDepths[name] + 1 : 1])
    return entry(Object.fromEntries(depths), false)
  }

  const closed = overlays.filter((name) => before[name] && !after[name])
  if (closed.length === 0) return entry(overlayDepths, true)
  const back = Math.max(...closed.map((name) => overlayDepths[name] ?? Infinity))
  const wouldCloseMore = overlays.some((name) => after[name] && (overlayDepths[name] ?? Infinity) <= back)
  if (back === Infinity || wouldCloseMore) return entry({}, true)
  // What the page has changed since it opened, such as a filter, holds there as well.
  const { anchor: _anchor, ...kept } = before
  const { modal: _modal, sidebar: _sidebar, video: _video, ...rest } = { ...kept, ...changes }
  return { back, rest }
}
