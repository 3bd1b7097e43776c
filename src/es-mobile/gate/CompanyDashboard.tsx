import { Button, Text } from '@/design-system'
import { HomeTumbitFace } from '@/shared/common-mobile/home/HomeTumbitFace'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useDisplayIntercom } from '../support/useDisplayIntercom'
import { useT } from '../typed'
import { LeftFromCover } from './LeftFromCover'
import { LogoutLink } from './LogoutLink'

/** For who runs a company's contract without being insured by it. */
export function CompanyDashboard({ firstName }: { firstName: string }) {
  const t = useT()
  const { displayIntercomHome } = useDisplayIntercom()

  return (
    <ScreenContainer
      title={t('app:tabTitleHome', { firstName })}
      navProps={{ leftItem: <HomeTumbitFace />, rightItem: <LogoutLink /> }}
    >
      <LeftFromCover />
      <Text sx={{ marginTop: '$px8', marginBottom: '$px12' }}>{t.rich('app:companyDashboard.text')}</Text>
      <Button size="lg" onPress={displayIntercomHome}>
        {t('app:companyDashboard.help')}
      </Button>
    </ScreenContainer>
  )
}
