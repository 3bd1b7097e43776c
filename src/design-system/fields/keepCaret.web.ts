/** A browser throws the caret to the end of a text that is rewritten. */
export function keepCaret(format: (text: string) => string) {
  const input = document.activeElement
  if (!(input instanceof HTMLInputElement) || input.selectionStart === null) return
  if (input.selectionStart === input.value.length) return
  const caret = format(input.value.slice(0, input.selectionStart)).length
  queueMicrotask(() => input.setSelectionRange(caret, caret))
}
