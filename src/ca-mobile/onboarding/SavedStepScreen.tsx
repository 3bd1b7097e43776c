import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import {
  useGetMemberOnboardingLatestQuery,
  useUpdateMemberOnboardingMutation,
  type MemberOnboarding,
  type OnboardingUpdate,
} from '@/api-sdk/ca/onboarding'
import { useSendGuard } from '@/foundation/useSendGuard'
import { useT, type CaScreen } from '../typed'
import { NoRecordScreen } from './NoRecordScreen'
import { stepAfter, type Step } from './steps'

interface SavedStep {
  record: MemberOnboarding
  save(answer: OnboardingUpdate): void
  progress: boolean
  apiError?: string
}

/** Feeds a step's form from the server's record, saves its answer and moves on. */
export function SavedStepScreen({ step, children }: { step: Step; children(saved: SavedStep): ReactNode }) {
  const t = useT()
  const navigation = useNavigation<CaScreen<Step>['navigation']>()
  const { data: record, error } = useGetMemberOnboardingLatestQuery()
  const update = useUpdateMemberOnboardingMutation()
  const { guard, isSending, failure } = useSendGuard()

  if (!record) return <NoRecordScreen error={error} />

  const save = (answer: OnboardingUpdate) =>
    guard(async () => {
      await update.mutateAsync({ personOnboardingId: record.personOnboardingId, ...answer })
      const next = stepAfter(step)
      if (next === 'Dashboard') navigation.reset({ routes: [{ name: 'Dashboard' }] })
      else navigation.navigate(next)
    })

  return children({ record, save, progress: isSending, apiError: t.error(failure) })
}
