/*
 * Gives the button that leads to sending what a claim lacks, with a question in between when the
 * missing paper is the public scheme's statement. For other papers a press goes straight on. For
 * the statement it opens a sheet, from which the member can send it, wait or ask for help.
 */
import { useState } from 'react'
import { BottomSheet, Button, Paragraph } from '@/design-system'
import { useContactUs } from '../../../help/support-chat/useContactUs'
import { useT } from '../../../../typed'
import { getMissingPaper } from './alertRules'
import { AlertButton, type ClaimProps } from './StatusAlert'
import { useSolveIssue } from './useSolveIssue'

/** The public scheme's statement may not exist yet, so the member is asked about it first. */
export function SendPapersButton({ isEarly, ...claim }: ClaimProps & { isEarly?: boolean }) {
  const t = useT()
  const [isAsking, setIsAsking] = useState(false)
  const solveIssue = useSolveIssue(claim.careEvent, claim.open, isEarly)
  // A single paper's name or 'several', and it decides both the label and what a press does.
  const paper = getMissingPaper(claim.careEvent)
  const isStatement = paper === 'secuDecompte'
  // The sheet is mounted only for a statement, but stays mounted while hidden, so that visible
  // alone opens and closes it.
  return (
    <>
      <AlertButton onPress={isStatement ? () => setIsAsking(true) : solveIssue}>
        {t(`frShared:careEventInProgress.missing.${paper}.cta`)}
      </AlertButton>
      {isStatement && (
        <ConfirmDecompteStatus {...claim} visible={isAsking} onClose={() => setIsAsking(false)} />
      )}
    </>
  )
}

type SheetProps = ClaimProps & { visible: boolean; onClose: () => void }

/**
 * What is left in sheet is visible and onClose, which are spread onto the modal as they are.
 */
function ConfirmDecompteStatus({ careEvent, beneficiaryFirstName, open, ...sheet }: SheetProps) {
  const t = useT()
  const contactUs = useContactUs()
  const solveIssue = useSolveIssue(careEvent, open)
  // Returns a press handler that closes the sheet before leaving. The screen below keeps its
  // state, so without this the sheet would still be open when the member comes back. Waiting needs
  // no second step and just closes.
  const closeThen = (leave: () => void) => () => {
    sheet.onClose()
    leave()
  }
  const askForHelp = () => contactUs({ page: 'care_event_details', careEvent, beneficiaryFirstName })

  return (
    <BottomSheet.Modal {...sheet} title={t('frShared:confirmDecompteStatus.title')} closeButton="close">
      <Paragraph size="size16">{t('frShared:confirmDecompteStatus.paragraph.first')}</Paragraph>
      <Paragraph color="grey700">{t('frShared:confirmDecompteStatus.paragraph.second')}</Paragraph>
      <BottomSheet.Actions>
        <Button onPress={closeThen(solveIssue)}>{t('frShared:confirmDecompteStatus.cta.send')}</Button>
        <Button variant="secondary" onPress={sheet.onClose}>
          {t('frShared:confirmDecompteStatus.cta.wait')}
        </Button>
        <Button variant="plain" onPress={closeThen(askForHelp)}>
          {t('frShared:confirmDecompteStatus.cta.help')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.Modal>
  )
}
