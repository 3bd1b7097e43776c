/*
 * Offers signing in or opening the website in the browser. The caller decides how to reach the
 * sign-in: the landing screen navigates, while the sheet replaces itself.
 */
import { Button, VStack } from '@/design-system'
import { links } from '@/platform/links'
import { useBeConfig } from '../config'
import { useT } from '../typed'

export function LandingLoginButtons({ onLogin }: { onLogin(): void }) {
  const t = useT()
  const { WEB_HOST } = useBeConfig()
  return (
    <VStack gap="$px12">
      <Button size="lg" onPress={onLogin}>
        {t('app:landing.endPage.cta.login')}
      </Button>
      <Button size="lg" variant="secondary" onPress={() => links.openInBrowser(WEB_HOST)}>
        {t('app:landing.endPage.cta.discover')}
      </Button>
    </VStack>
  )
}
