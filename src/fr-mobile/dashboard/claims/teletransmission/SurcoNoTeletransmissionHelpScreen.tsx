import { useT } from '../../../typed'
import { HelpPage } from './HelpPage'
import { SurcoNoTeletransmissionReimbursementHelp } from './SurcoNoTeletransmissionReimbursementHelp'

export default function SurcoNoTeletransmissionHelpScreen() {
  const t = useT()
  return (
    <HelpPage title={t('frShared:teletransmission.surco.explanation.title')}>
      <SurcoNoTeletransmissionReimbursementHelp />
    </HelpPage>
  )
}
