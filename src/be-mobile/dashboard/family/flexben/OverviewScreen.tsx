/*
 * Lets the member put a person on every flexible-benefits cover and confirm them all in one
 * request. A pressed row opens a sheet to select or remove somebody; the sheet writes to the
 * shared assignments, and the changed entries come back through the same hook. After a successful
 * send, a last sheet names the people and closing it leaves the screen. The screen also leaves by
 * itself when nothing needs linking, and gives way to the notice when this member may not link.
 */
import { useEffect, useState } from 'react'
import { useFlexbenStatusQuery, useLinkFlexbenDependentsMutation } from '@/api-sdk/be/cover'
import { useDependentsQuery } from '@/api-sdk/be/family'
import type { FlexbenLinkingEntry } from '@/api-sdk/be/records/linking'
import { Alert, Button, Screen } from '@/design-system'
import { useCloseScreen } from '@/shared/common-mobile/navigation/useCloseScreen'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'
import { useLatest } from '@/foundation/hooks'
import { DONE, useSendGuard } from '@/foundation/useSendGuard'
import { SendFailure } from '@/shared/common-mobile/forms/failures'
import { PendingPage } from '@/shared/common-mobile/screens/PendingPage'
import { useT, type BeScreen } from '../../../typed'
import { asPerson } from '../people'
import { CoverageLinkingList } from './CoverageLinkingList'
import { isAssigned, lacksSomebody } from './entries'
import {
  DependentLinkingSuccessBottomSheetModal,
  DependentRemoveBottomSheetModal,
  DependentSelectionBottomSheetModal,
} from './sheets'
import { SupportLine } from './SupportLine'
import { useFlexbenDependentLinkingState } from './useFlexbenDependentLinkingState'

const TEXTS = 'app:flexben.dependentCoverageLinkingOverview'

export default function OverviewScreen({ navigation }: BeScreen<'DependentCoverageLinkingOverview'>) {
  const t = useT()
  const status = useFlexbenStatusQuery()
  const dependents = useDependentsQuery({ includeOwn: false })
  // Stays undefined until the people have loaded. An empty list would already mean that nobody is
  // left for the covers.
  const known = dependents.data?.map(asPerson)
  const { entries } = useFlexbenDependentLinkingState()
  const linking = useLinkFlexbenDependentsMutation()
  const { guard, isSending, isDone, failure } = useSendGuard()
  // The pressed entry outlasts its sheet, which keeps its words while it slides away.
  const [pressed, setPressed] = useState<{ entry: FlexbenLinkingEntry; visible: boolean }>()
  // Closes the success sheet while isDone still holds.
  const [isSuccessClosed, setIsSuccessClosed] = useState(false)
  const close = useCloseScreen()

  // Held in a ref, so the effect and the handlers below call the newest version without the effect
  // running again for it.
  const leave = useLatest(() => {
    setIsSuccessClosed(true)
    close()
  })
  // Whoever can't confirm now may need their cards all the same. The next start asks again, or the next day.
  const isStuck =
    status.isError || failure !== undefined || (known !== undefined && lacksSomebody(entries, known))
  // During a send the outcome is still open, and after it the success sheet is the way out.
  const mayLeave = isStuck && !isSending && !isDone
  usePreventNavigatingBack({ customAndroidHandler: () => void (mayLeave && leave.current()) })
  // An answer of null also means that nothing needs linking, while undefined is no answer yet.
  // Without the last two conditions, a status refreshed by the send itself could close the screen
  // before the success sheet is read.
  const isOver =
    status.data !== undefined && !status.data?.flexbenChoiceLinkingNeeded && !isSending && !isDone
  // Only an explicit false counts, so a status that is still loading sends nobody away.
  const isForAnother = status.data?.flexbenChoiceLinkingAllowed === false
  useEffect(() => {
    // In the tick in which a screen mounts, its stack would undo this.
    const timer = setTimeout(() => {
      // Leaving goes first: a member with nothing left to link has no need of the notice, even if
      // they may not link.
      if (isOver) leave.current()
      else if (isForAnother) navigation.replace('PendingCoverageLinkingNotice')
    })
    return () => clearTimeout(timer)
  }, [isOver, isForAnother, leave, navigation])

  // A rejected request throws before DONE is returned, so the guard can tell failure from success.
  async function confirm() {
    await linking.mutateAsync(entries)
    return DONE
  }

  if (!status.data || !known || isForAnother) return <PendingPage queries={[status, dependents]} />
  // The length check matters because every() is true for an empty list, and there are no entries
  // until the member has loaded.
  const isComplete = entries.length > 0 && entries.every(({ dependent }) => dependent)
  // Known people without a cover are named only once all covers are filled. With one adult cover
  // and two known adults, the second is named, but confirming stays possible.
  const leftOut = isComplete ? known.filter((one) => !isAssigned(entries, one)) : []
  // The entry is kept as it was when pressed, so removing its person doesn't turn the removal
  // sheet into the selection sheet while it closes.
  const sheet = pressed && { ...pressed, onClose: () => setPressed({ ...pressed, visible: false }) }
  return (
    <StepPage
      title={t(`${TEXTS}.title`)}
      subtitle={t(`${TEXTS}.subtitle`, { providerName: status.data.flexbenProviderName })}
      leftItem={mayLeave ? <Screen.BackButton visual="Close" onPress={() => leave.current()} /> : null}
      footer={
        <>
          {leftOut.length > 0 && (
            <Alert
              variant="warning"
              description={t(`${TEXTS}.leftOut`, {
                names: leftOut.map(({ firstName }) => firstName).join(', '),
              })}
            />
          )}
          <SendFailure failure={failure}>{t('app:errorGeneric')}</SendFailure>
          <Button disabled={!isComplete} progress={isSending} onPress={() => guard(confirm)}>
            {t(`${TEXTS}.confirm`)}
          </Button>
          <SupportLine />
        </>
      }
    >
      {(['adult', 'child'] as const).map((category) => (
        <CoverageLinkingList
          key={category}
          {...{ category, entries }}
          onPress={(entry) => isSending || setPressed({ entry, visible: true })}
        />
      ))}
      {sheet &&
        (sheet.entry.dependent ? (
          <DependentRemoveBottomSheetModal {...sheet} person={sheet.entry.dependent} />
        ) : (
          <DependentSelectionBottomSheetModal {...sheet} dependents={known} />
        ))}
      <DependentLinkingSuccessBottomSheetModal
        visible={Boolean(isDone) && !isSuccessClosed}
        entries={linking.variables ?? []}
        onClose={() => leave.current()}
      />
    </StepPage>
  )
}
