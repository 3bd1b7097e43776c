export const afterFirstFrame = () =>
  new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)))

/** Holds a kit that loads late. Calls wait for it and run one after the other; without a kit they do nothing. */
export function lazyKit<Kit>() {
  let kit: Kit | undefined
  let lastStep: Promise<unknown> = Promise.resolve()

  function enqueue<Result>(step: () => Result | Promise<Result>) {
    const result = lastStep.then(step)
    // This also counts as handling the failure: only a caller that awaits the result hears of it.
    lastStep = result.catch(() => {})
    return result
  }

  return {
    /** `load` gives nothing when the kit's settings are missing. Resolves to whether there is a kit now. */
    start: (load: (previous?: Kit) => Promise<Kit | undefined>) =>
      enqueue(async () => {
        const previous = kit
        kit = undefined
        kit = await load(previous)
        return kit !== undefined
      }),
    call: (action: (kit: Kit) => unknown) => enqueue(() => kit && action(kit)),
  }
}
