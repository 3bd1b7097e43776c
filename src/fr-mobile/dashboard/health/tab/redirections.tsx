import { useEffect, type ComponentType } from 'react'
import { showToast } from '@/design-system'
import { HealthProgramRedirection } from '@/features/programs/frame/HealthProgramRedirection'
import { useLatest } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { openAbove } from '@/shared/common-mobile/navigation/openAbove'
import { useFrNavigation, useOpen, useT } from '../../../typed'
import { useItemsForTriage } from '../../help/professionals/offeredTopics'
import { useNavigateToLifestyleScreeningActionPlan } from '../screening/useOpenStoredPlan'
import { useNavigateToLifestyleScreening } from '../screening/useStartScreening'
import { useNavigateToSelectedTriageItem } from '../triage/destinations'

/** What a link or a notification can ask the tab to open, so that going back leads to the tab. */
interface Arguments {
  medicalConversation: { medicalConversationId: string; topic?: string }
  triageForSpecialty: { triageItemKey: string }
  healthSpace: { spaceSlug: string | null }
  healthProgram: { programSlug: string; enroll?: boolean }
  lifestyleScreening: { isPostOnboarding: boolean }
  lifestyleScreeningActionPlan: object
}

type Name = keyof Arguments

export interface HealthTabRedirection<Key extends Name = Name> {
  redirectTo: Key
  redirectToParams: Arguments[Key]
}

interface Props<Key extends Name> {
  params: Arguments[Key]
  onRedirected(): void
}

function useOnce(open: () => void, onRedirected: () => void) {
  const latest = useLatest({ open, onRedirected })
  useEffect(() => {
    latest.current.open()
    latest.current.onRedirected()
  }, [latest])
}

/** The conversation may lie open below a booking or a survey, which the way back to it would close. */
function MedicalConversationRedirection({ params, onRedirected }: Props<'medicalConversation'>) {
  const navigation = useFrNavigation()
  const { medicalConversationId } = params
  useOnce(() => openAbove(navigation, 'MedicalConversation', { medicalConversationId }), onRedirected)
  return null
}

function TriageForSpecialtyRedirection({ params, onRedirected }: Props<'triageForSpecialty'>) {
  const item = useItemsForTriage().find(({ key }) => key === params.triageItemKey)
  const openTopic = useNavigateToSelectedTriageItem()
  const openList = useOpen()('MedicalChat')
  useOnce(() => {
    if (!item) Logger.error('Redirection failed: Unable to find triage item')
    const open = (item && openTopic(item)) ?? openList
    open()
  }, onRedirected)
  return null
}

function SpaceRedirection({ params, onRedirected }: Props<'healthSpace'>) {
  const navigation = useFrNavigation()
  useOnce(() => openAbove(navigation, 'SpaceScreen', { spaceSlug: params.spaceSlug }), onRedirected)
  return null
}

function ProgramRedirection({ params, onRedirected }: Props<'healthProgram'>) {
  const t = useT()
  const navigation = useFrNavigation()
  return (
    <HealthProgramRedirection
      {...params}
      onOpen={(step) => {
        navigation.navigate(...step)
        onRedirected()
      }}
      onFailure={(reason) => {
        showToast({ variant: 'informative', message: t(`app:healthTab.programs.${reason}`) })
        onRedirected()
      }}
    />
  )
}

function LifestyleScreeningRedirection({ params, onRedirected }: Props<'lifestyleScreening'>) {
  const start = useNavigateToLifestyleScreening()
  useOnce(() => start(params), onRedirected)
  return null
}

/** While the plan isn't known, a page of its own waits for it, which also says when there is none. */
function ActionPlanRedirection({ params, onRedirected }: Props<'lifestyleScreeningActionPlan'>) {
  const openPlan = useNavigateToLifestyleScreeningActionPlan()
  const awaitPlan = useOpen()('HealthRedirection', {
    redirectTo: 'lifestyleScreeningActionPlan',
    redirectToParams: params,
  })
  useOnce(() => {
    if (!openPlan()) awaitPlan()
  }, onRedirected)
  return null
}

const SUPPORTED_REDIRECTIONS: { [Key in Name]?: ComponentType<Props<Key>> } = {
  medicalConversation: MedicalConversationRedirection,
  triageForSpecialty: TriageForSpecialtyRedirection,
  healthSpace: SpaceRedirection,
  healthProgram: ProgramRedirection,
  lifestyleScreening: LifestyleScreeningRedirection,
  lifestyleScreeningActionPlan: ActionPlanRedirection,
}

/** Acts once for each set of parameters, and draws nothing. */
export function Redirection<Key extends Name>({
  redirectTo,
  redirectToParams,
  onRedirected,
}: Partial<HealthTabRedirection<Key>> & Pick<Props<Key>, 'onRedirected'>) {
  const Chosen: ComponentType<Props<Key>> | undefined = redirectTo && SUPPORTED_REDIRECTIONS[redirectTo]
  if (!Chosen || !redirectToParams) return null
  // A second notification can replace the first before that one is cleared.
  const key = JSON.stringify([redirectTo, redirectToParams])
  return <Chosen key={key} params={redirectToParams} onRedirected={onRedirected} />
}
