import { useEffect, useRef, useState } from 'react'
import { useRawApi } from '@/api-sdk/core'
import { Logger } from '@/foundation/logger'
import { useFrConfig } from '../config'

export interface SignUrlSource {
  /** Read once. With it, nothing is asked of the server. */
  helloSignUrl?: string
  postUrl?: string
  /** As it goes on the wire. */
  postData?: Record<string, unknown>
}

/** The signing address that was given, or one that the server issues. */
export function useSignUrl({ helloSignUrl, postUrl = '/signed_documents', postData = {} }: SignUrlSource) {
  const api = useRawApi()
  const { HELLOSIGN_CLIENT_ID } = useFrConfig()
  const [signUrl, setSignUrl] = useState(helloSignUrl)
  const [hasFailed, setHasFailed] = useState(false)
  // Each request makes a document, so one runs at a time, and only other contents start another.
  const fields = JSON.stringify(postData)
  const isAsking = useRef(false)

  useEffect(() => {
    if (signUrl || hasFailed || isAsking.current) return
    if (fields === '{}') {
      Logger.warn("Post data wasn't passed into the DocumentSigner object")
      return
    }
    isAsking.current = true
    api
      .post<{ sign_url?: string }>(postUrl, { ...JSON.parse(fields), hellosign_client: HELLOSIGN_CLIENT_ID })
      .then(({ sign_url }) => {
        if (!sign_url) throw new Error('No Hellosign URL to sign')
        setSignUrl(sign_url)
      })
      .catch((error: unknown) => {
        Logger.error('Error while calling fetchHelloSignURL', { error })
        setHasFailed(true)
      })
      .finally(() => (isAsking.current = false))
  }, [api, signUrl, hasFailed, postUrl, fields, HELLOSIGN_CLIENT_ID])

  if (!signUrl && fields === '{}') return { hasFailed: true }
  return { signUrl, hasFailed, retry: () => setHasFailed(false) }
}
