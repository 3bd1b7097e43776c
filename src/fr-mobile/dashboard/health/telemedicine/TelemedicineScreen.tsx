import { useT } from '../../../typed'
import { TelemedicineLivi } from './TelemedicineLivi'

export default function TelemedicineScreen() {
  const t = useT()
  return <TelemedicineLivi visual="EmojiconPhoneTelemed" title={t('app:telemedicine.title')} />
}
