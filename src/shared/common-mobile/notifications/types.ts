/** The server's words: any of them may be missing. A few services nest records among the texts. */
export interface NotificationData {
  /** What the country's handler routes by. */
  name?: string
  redirect_screen?: string
  /** A record, or the JSON text of one. */
  redirect_params?: string | object
  redirect_deep_link?: string
  link?: string
  [field: string]: unknown
}

export interface AppNotification {
  /** "local": one of the app's own reminders. */
  type: 'local' | 'push'
  data: NotificationData
}

/** `pressed` is false for a notification that was only delivered while the app is open. */
export type NotificationHandler = (notification: AppNotification, pressed: boolean) => void
