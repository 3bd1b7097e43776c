import { useEffect, useRef } from 'react'
import { shallowEqual } from 'react-redux'
import { useAppSelector } from '../../../../store/hooks'
import type { CareRequest } from '../request'
import { withArrival } from './outcome'
import { selectUpload } from '../../uploads/fileUploads'

/** A paper that read as not sent may be found on the server afterwards. The request then counts it as sent. */
export function useLateArrivals(
  { uploadIds, isSending }: CareRequest,
  setRequest: (change: (request: CareRequest) => CareRequest) => void,
) {
  const arrived = useAppSelector(
    (state) => Object.values(uploadIds).filter((id) => selectUpload(state, id)?.response),
    shallowEqual,
  )
  // Each counts once: a cancellation that fails halfway may have taken the paper off the server again.
  const counted = useRef(new Set<string>())

  useEffect(() => {
    if (isSending) return
    for (const [fileUri, id] of Object.entries(uploadIds)) {
      if (!arrived.includes(id) || counted.current.has(id)) continue
      counted.current.add(id)
      setRequest((request) => withArrival(request, fileUri))
    }
  }, [arrived, isSending, setRequest, uploadIds])
}
