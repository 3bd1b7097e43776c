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

/** Without all but the anchor. The names stay, so that none changes its place in the address. */
const cleared = (params: ModalParams): ModalParams =>
  Object.fromEntries(
    Object.entries(params).map(([name, value]) => [name, name === 'anchor' ? value : undefined]),
  )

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
  /** All that the address is to say there, but for an anchor: the place keeps its own. */
  whole: ModalParams
}

interface Entry {
  hash: string
  state: object
  replace: boolean
}

/**
 * Where changed parameters lead. Opening an overlay adds an entry to the history, and closing it goes back to before
 * it, or else Back would have to be pressed once for each that was ever open. All other changes stay in the entry.
 * `isWhole` takes out what isn't named, at the place that a step back has reached.
 */
export function stepTo(
  { hash, state }: Place,
  changes: ModalParams,
  isWhole = false,
): Return | Entry | undefined {
  const before = parseHash(hash)
  const after = filled({ ...(isWhole ? cleared(before) : before), ...changes })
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
  const back = Math.max(0, ...closed.map((name) => overlayDepths[name] ?? Infinity))
  // A router may have refused to go back, and would refuse again.
  if (back === 0 || back === Infinity || isWhole) return entry(overlayDepths, true)
  // What else is open opens there anew, and what the page has changed meanwhile, such as a filter, holds there as well.
  const { anchor: _anchor, ...whole } = after
  return { back, whole: changes.anchor ? after : whole }
}
