import { useEffect, useRef } from 'react'
import { shallowEqual } from 'react-redux'
import { useAppSelector } from '../../../../store/hooks'
import type { CareRequest } from '../request'
import { withArrival } from './outcome'

/** A paper that read as not sent may be found on the server afterwards. The request then counts it as sent. */
export function useLateArrivals(
  { uploadIds, isSending }: CareRequest,
  setRequest: (change: (request: CareRequest) => CareRequest) => void,
) {
  const arrived = useAppSelector(
    (state) =>
      state.fileUploads.filter(({ id, response }) => response && Object.values(uploadIds).includes(id)),
    shallowEqual,
  )
  // Each counts once: a cancellation that fails halfway may have taken the paper off the server again.
  const counted = useRef(new Set<string>())

  useEffect(() => {
    if (isSending) return
    for (const [fileUri, id] of Object.entries(uploadIds)) {
      const row = arrived.find((one) => one.id === id)
      if (!row || counted.current.has(id)) continue
      counted.current.add(id)
      setRequest((request) => withArrival(request, fileUri, row))
    }
  }, [arrived, isSending, setRequest, uploadIds])
}
