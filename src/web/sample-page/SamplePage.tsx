import { useMemo, useSyncExternalStore } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { Alert, HStack, VStack, type Sx } from '@/design-system'
import { Button, ContainerNext, HomeLink, PageTheme, Pill, SkipLinks } from '@/design-system/web'
import { pageGlobals, type KivoGlobals } from '@/platform/pageGlobals'
import { localOrigin } from '@/platform/settings'
import { changeLocale, useLanguage } from '@/foundation/texts'
import { useSendGuard } from '@/foundation/useSendGuard'
import { ConfigProvider, getConfig } from '../client/config'
import { PageApiProvider } from '../client/PageApiProvider'
import { useLogoutFunction } from '../client/session'
import { updateIntercomLocale } from '../client/supportMember'
import { MemberArea } from './MemberArea'
import { SignInForm } from './SignInForm'
import { useT } from './useT'

const CONTENT = 'content'
const header: Sx = {
  flexWrap: 'wrap',
  justifyContent: 'space-between',
  alignItems: 'center',
  marginBottom: '$px24',
}
const globals: KivoGlobals = { apiHost: localOrigin, KIVO_ENV: 'dev' }

/** The insurer's server writes them into its pages. Here they last as long as the page shows. */
function provideGlobals() {
  Object.assign(globalThis, { KivoGlobals: globals })
  return () => void Reflect.deleteProperty(globalThis, 'KivoGlobals')
}

function LanguageButtons() {
  const t = useT()
  const language = useLanguage()
  async function choose(locale: string) {
    await changeLocale(locale)
    await updateIntercomLocale(locale)
  }
  return (
    <HStack role="group" aria-label={t('samplePage:language')} gap="$px8" sx={{ flexWrap: 'wrap' }}>
      {Object.entries({ 'fr-FR': 'Français', 'en-FR': 'English' }).map(([locale, name]) => (
        <Pill
          key={locale}
          label={name}
          selected={locale.startsWith(language)}
          onClick={() => void choose(locale)}
        />
      ))}
    </HStack>
  )
}

function Content() {
  const t = useT()
  const userId = useCurrentUserId()
  const logOut = useLogoutFunction()
  const { guard, isSending, failure } = useSendGuard()
  const signOutButton = (
    <Button variant="secondary" progress={isSending} onClick={() => guard(logOut)}>
      {t('samplePage:signOut.cta')}
    </Button>
  )
  if (userId !== null) {
    return (
      <>
        <MemberArea key={userId} userId={userId} />
        {signOutButton}
      </>
    )
  }
  return (
    <>
      {failure ? (
        <>
          <Alert isAnswer variant="warning" title={t('samplePage:signOut.failed')} />
          {signOutButton}
        </>
      ) : null}
      <SignInForm />
    </>
  )
}

function Page() {
  const config = useMemo(() => getConfig('fr'), [])
  return (
    <ConfigProvider value={config}>
      <PageApiProvider>
        <PageTheme>
          <SkipLinks targets={{ content: CONTENT }} />
          <ContainerNext>
            <HStack sx={header}>
              <HomeLink href="/app?showcase" />
              <LanguageButtons />
            </HStack>
            <VStack id={CONTENT} tabIndex={-1} gap="$px24" sx={{ maxWidth: 720 }}>
              <Content />
            </VStack>
          </ContainerNext>
        </PageTheme>
      </PageApiProvider>
    </ConfigProvider>
  )
}

/** A small member area of France, with a session of its own beside the app's. */
export default function SamplePage() {
  return useSyncExternalStore(provideGlobals, pageGlobals) ? <Page /> : null
}
