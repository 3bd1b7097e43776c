import type { AlertButton, AlertRequest, Alerts } from './alerts'
import { lockGate } from './lockGate'
import { addStyleOnce, element } from './page.web'
import { speakNow } from './speaksNow'

const CSS = `
.kivo-alert { box-sizing: border-box; width: min(100% - 32px, 358px); padding: 0; border: 0; border-radius: 24px;
  background: #fff; color: #464754; font: 400 1rem/1.5 FilsonProKivo-Regular, sans-serif; overflow-wrap: anywhere; }
.kivo-alert.sheet { width: min(100%, 480px); max-width: none; margin-bottom: 0; border-radius: 24px 24px 0 0; }
.kivo-alert::backdrop { background: #2828304d; }
.kivo-alert > div { display: grid; gap: 12px; padding: 24px 16px 16px; }
.kivo-alert h2 { margin: 0; color: #282830; font-size: 1.125rem;
  font-family: FilsonProKivo-Medium, sans-serif; font-weight: 500; text-align: center; }
.kivo-alert p { margin: -4px 0 0; text-align: center; white-space: pre-line; }
.kivo-alert :is(h2, p) + button { margin-top: 4px; }
.kivo-alert button { min-height: 48px; padding: 8px 20px; border: 1px solid #ecf1fc; border-radius: 16px;
  background: #fff; color: #5c59f3; font: inherit;
  font-family: FilsonProKivo-Medium, sans-serif; font-weight: 500; box-shadow: 0 1px 4px #4647540f; cursor: pointer; }
.kivo-alert button.destructive { color: #c9202e; }
.kivo-alert button.cancel { color: #464754; }
.kivo-alert:not(.sheet) button.default:first-of-type { border-color: transparent; background: #5c59f3; color: #fff; }
.kivo-alert button:focus-visible { outline: 2px solid #2f33a8; outline-offset: 2px; }`

export const addDialogStyle = () => addStyleOnce('kivo-alert-style', CSS)

let opened = 0

export function openDialog(
  kind: 'alert' | 'sheet',
  { title, message, buttons, cancelable, onDismiss }: AlertRequest,
) {
  addDialogStyle()
  const id = `kivo-alert-${++opened}`
  const close = (then?: () => void) => {
    dialog.onclose = null
    dialog.close() // gives the focus back
    dialog.remove()
    if (then) speakNow(then)
  }
  const draw = ({ text, style = 'default', onPress }: AlertButton) =>
    // Enter alone must never destroy something.
    element(
      'button',
      { className: style, autofocus: style !== 'destructive', onclick: () => close(onPress) },
      text,
    )
  const content = element(
    'div',
    {},
    title && element('h2', {}, title),
    message ? element('p', { id }, message) : '',
    ...buttons.map(draw),
  )
  const dialog = element('dialog', { className: `kivo-alert ${kind}`, ariaLabel: title || null }, content)
  if (kind === 'alert') dialog.role = 'alertdialog'
  if (!cancelable) dialog.setAttribute('closedby', 'none')
  if (message) dialog.setAttribute('aria-describedby', id)

  dialog.onclick = ({ target }) => (cancelable && target === dialog ? close(onDismiss) : undefined)
  dialog.oncancel = (event) => (cancelable ? undefined : event.preventDefault())
  // A browser that doesn't know "closedby" lets a second Escape through.
  dialog.onclose = () => (cancelable ? close(onDismiss) : dialog.showModal())
  // A sheet of the app that lies below must not take these keys for its own.
  dialog.onkeydown = dialog.onkeyup = (event) => event.stopPropagation()
  document.body.append(dialog)
  dialog.showModal()
}

export const alerts: Alerts = {
  show(alert) {
    // Stacked, the main button stands on top and the one that cancels at the foot.
    const isCancel = ({ style }: AlertButton) => Number(style === 'cancel')
    const buttons = [...alert.buttons].reverse().sort((a, b) => isCancel(a) - isCancel(b))
    lockGate.whenOpen(() => openDialog('alert', { ...alert, buttons }))
  },
  choose: ({ title = '', options, cancelText }) =>
    openDialog('sheet', {
      title,
      buttons: [...options, { text: cancelText, style: 'cancel' }],
      cancelable: true,
    }),
  dismissAll() {
    for (const dialog of document.querySelectorAll<HTMLDialogElement>('.kivo-alert:not([closedby=none])'))
      dialog.close()
  },
}
