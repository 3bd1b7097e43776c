import { useT } from '../../../../typed'
import { EyewearInfoCenter } from '../../../help-center/eyewear/EyewearInfoCenter'
import { EYEWEAR_SECTION } from '../../../help-center/eyewear/media'
import { StoreHelpPage } from '../../help/StoreHelpPage'

export default function EyewearHelpScreen() {
  const t = useT()
  return (
    <StoreHelpPage slug={EYEWEAR_SECTION} title={t('kivoShop:help.glassesCTA')}>
      <EyewearInfoCenter showEyewearCTA={false} />
    </StoreHelpPage>
  )
}
