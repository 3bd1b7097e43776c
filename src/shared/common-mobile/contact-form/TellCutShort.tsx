import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'
import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { UnconfirmedError } from '@/api-sdk/core'
import type { HeldRequest } from '../papers/sending/queue/heldRequest'
import type { WithAttempts } from '../papers/sending/queue/rules'
import { useAfterLeaving } from '../papers/sending/useAfterLeaving'
import { messageQueue } from './sendToSupport'
import { useT } from './typed'
import { nameOfRequest } from './UnsentMessages'

export default function TellCutShort({ entry }: { entry: HeldRequest }) {
  const t = useT()
  const dispatch = useDispatch<ThunkDispatch<WithAttempts<HeldRequest>, unknown, UnknownAction>>()
  const { onQueued, tellFailure } = useAfterLeaving(messageQueue)
  const tell = useEffectEvent(() => {
    // The next start doesn't tell it again.
    dispatch(messageQueue.timeOutStale())
    onQueued(entry)
    tellFailure(nameOfRequest(entry, t), new UnconfirmedError())
  })
  useEffect(() => tell(), [])
  return null
}
