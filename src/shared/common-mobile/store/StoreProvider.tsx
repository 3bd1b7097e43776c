import { useEffect, useState, type ReactNode } from 'react'
import { Provider } from 'react-redux'
import { createStore, keepSaved, type StoreDefinition } from './createStore'

export function StoreProvider({
  definition,
  children,
}: {
  definition: StoreDefinition
  children: ReactNode
}) {
  const [store] = useState(() => createStore(definition))
  useEffect(() => keepSaved(store, definition), [store, definition])
  return <Provider store={store}>{children}</Provider>
}
