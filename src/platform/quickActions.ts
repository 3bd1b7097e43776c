import * as kit from 'expo-quick-actions'

export interface QuickAction {
  id: string
  title: string
  subtitle?: string | null
  /** "symbol:" and the name of one of the system's symbols. */
  icon?: string | null
  params?: Record<string, string | number | boolean | null | undefined> | null
}

/** The menu that a long press on the app's icon shows. */
export interface QuickActions {
  /** Replaces the whole menu. */
  set(actions: QuickAction[]): Promise<void>
  /** The action that started the app, once, then each one that is chosen. Returns the function that stops listening. */
  listen(onAction: (action: QuickAction) => void): () => void
}

let isStartHandled = false

export const quickActions: QuickActions = {
  set: (actions) => kit.setItems(actions),
  listen(onAction) {
    if (kit.initial && !isStartHandled) onAction(kit.initial)
    isStartHandled = true
    const subscription = kit.addListener(onAction)
    return () => subscription.remove()
  },
}
