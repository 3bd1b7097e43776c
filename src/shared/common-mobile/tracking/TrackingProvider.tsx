import { createContext, useContext, useMemo, type ReactNode } from 'react'
import { useLatest } from '@/foundation/hooks'

export type TrackingData = Record<string, unknown>

export interface TrackingEvent {
  /** In snake case, such as "button_clicked"; so are the keys of the properties. */
  name: string
  properties?: TrackingData
  options?: {
    /** Where Customer.io is limited, only the events that ask for it reach it. */
    sendToCustomerIo?: boolean
    /** Takes only credentials out of addresses: the pictures of a message to the member are loaded from theirs. */
    keepAddresses?: boolean
  }
}

export type TrackEvent = (event: TrackingEvent) => void

interface TrackingScope {
  dispatch: TrackEvent
  dispatchPage: () => void
  dispatchAnonymous: TrackEvent
  getData: () => TrackingData
  /** Every dispatched event also goes to the anonymous channel. */
  enableAnonymousTracking: boolean
}

const nowhere = () => {}

export const TrackingContext = createContext<TrackingScope>({
  dispatch: nowhere,
  dispatchPage: nowhere,
  dispatchAnonymous: nowhere,
  getData: () => ({}),
  enableAnonymousTracking: false,
})

interface Props extends Partial<Omit<TrackingScope, 'getData'>> {
  /** What every event below carries. A function is asked at each event. */
  data?: TrackingData | (() => TrackingData)
  children: ReactNode
}

/** Its value stays the same when its data or functions change, so nothing below renders again for them. */
export function TrackingProvider(props: Props) {
  const outer = useContext(TrackingContext)
  const latest = useLatest(props)
  const enableAnonymousTracking = props.enableAnonymousTracking ?? outer.enableAnonymousTracking

  const scope = useMemo((): TrackingScope => {
    const dispatchAnonymous: TrackEvent = (event) =>
      (latest.current.dispatchAnonymous ?? outer.dispatchAnonymous)(event)
    return {
      enableAnonymousTracking,
      dispatchAnonymous,
      dispatch(event) {
        const { dispatch } = latest.current
        if (dispatch) dispatch(event)
        else outer.dispatch(event)
        const isAlreadySent = !dispatch && outer.enableAnonymousTracking
        if (enableAnonymousTracking && !isAlreadySent) dispatchAnonymous(event)
      },
      dispatchPage: () => (latest.current.dispatchPage ?? outer.dispatchPage)(),
      getData() {
        const { data } = latest.current
        return { ...outer.getData(), ...(typeof data === 'function' ? data() : data) }
      },
    }
  }, [outer, latest, enableAnonymousTracking])

  return <TrackingContext value={scope}>{props.children}</TrackingContext>
}

/** The event's own properties win over the data of the scope. */
export function trackEvent(event: TrackingEvent, scope: TrackingScope) {
  scope.dispatch({ ...event, properties: { ...scope.getData(), ...event.properties } })
}

export function useTracking() {
  const scope = useContext(TrackingContext)
  return useMemo(
    () => ({ trackEvent: (event: TrackingEvent) => trackEvent(event, scope), trackPage: scope.dispatchPage }),
    [scope],
  )
}
