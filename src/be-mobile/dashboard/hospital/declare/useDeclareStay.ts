import { useState } from 'react'
import { useHospitalizationDeclarationsQuery } from '@/api-sdk/be/hospitalizations'
import { convertObjectKeysToSnakeCase } from '@/api-sdk/core/caseConversion'
import { useCurrentUserId, type Id } from '@/api-sdk/core'
import type { FormFields } from '@/api-sdk/core/http/files'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { isRefused } from '@/shared/common-mobile/papers/sending/queue/attempts'
import { requestRules } from '@/shared/common-mobile/papers/sending/queue/requests'
import { useRequests } from '@/shared/common-mobile/papers/sending/queue/useRequests'
import { useT } from '../../../typed'
import { useFileUploads } from '../../documents/queue/pendingUploads'
import { requestQueue, subjectOfStay } from '../../documents/queue/queue'
import { useHospitalStep } from './context'
import { toDeclaration } from './steps'

/** What tells an earlier version, which may have arrived although its answer was lost, from the corrected one. */
interface Versions {
  days: string[]
  /** The stays that were known before either. None are known while their list has never loaded. */
  heldBefore: Id[]
  sentAt: number
}

/** Declares the stay that the member has described. */
export function useDeclareStay() {
  const t = useT()
  const userId = useCurrentUserId()
  const { slot: flow, answers, isHidden, setQueued } = useHospitalStep()
  const { send } = useRequests(requestQueue)
  const uploads = useFileUploads()
  const { guard, isDone, failure } = useSendGuard()
  const [versions, setVersions] = useState<Versions>()
  const { data: stays, dataUpdatedAt, isFetching } = useHospitalizationDeclarationsQuery()

  const declare = () =>
    guard(async () => {
      const declaration = toDeclaration(answers, t)
      if (!declaration) throw new Error('An answer is missing')
      // Whoever goes back and declares another person's stay hasn't given up the one that failed.
      const slot = `${flow} ${declaration.dependentId}`
      const earlier = uploads.find((one) => one.slot === slot)
      const request = {
        kind: 'stay',
        subject: subjectOfStay(answers.dependent?.user.firstName, answers.hospital?.siteName),
        slot,
        isUnlisted: isHidden,
        path: `/users/${userId}/hospitalization_declarations`,
        fields: convertObjectKeysToSnakeCase(declaration) as FormFields,
        papers: [],
      }
      await send(request, { onQueued: () => setQueued(answers) })
      const isCorrected =
        earlier && requestRules.subjectOf(earlier) !== requestRules.subjectOf({ ...earlier, ...request })
      if (isCorrected && earlier.earlierIds && !isRefused(earlier))
        setVersions({
          days: [earlier, request].map(({ fields }) => String(fields.planned_date)),
          heldBefore: earlier.earlierIds,
          sentAt: Date.now(),
        })
      return DONE
    })

  /** Only a list from after the sending can show that it holds nothing but the last version. It is on its way by then. */
  function mayHoldBoth() {
    if (!versions) return false
    const { days, heldBefore, sentAt } = versions
    if (!stays || dataUpdatedAt < sentAt) return !isFetching
    const held = stays.filter(
      ({ id, plannedAt }) => !heldBefore.includes(id) && days.some((day) => plannedAt?.startsWith(day)),
    )
    return held.length > 1
  }

  return { declare, isDone, failure, mayHoldBoth: mayHoldBoth() }
}
