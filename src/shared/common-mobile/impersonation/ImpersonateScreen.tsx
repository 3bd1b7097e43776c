import { useEffect, useState } from 'react'
import { isRefusal } from '@/api-sdk/core'
import { Alert, Button, PasswordInput, SelectInput, Text, TextInput, VStack } from '@/design-system'
import { textHook } from '@/foundation/texts'
import { useCountryApp } from '../app/CountryApp'
import type { ScreenProps } from '../app/feature'
import { useConfig } from '../config/ConfigProvider'
import { getEnvName, type Env } from '../config/environments'
import { useForm } from '../forms/useForm'
import { useIsLoggedIn } from '../session/LoginContext'
import { SignInFrame } from '../sign-in/SignInFrame'
import type { ImpersonateParams, ImpersonationTextKey } from './feature'
import { useImpersonate } from './useImpersonate'

const useT = textHook<ImpersonationTextKey>()

const OFFERED_ENVS: Env[] = ['dev', 'stage', 'prod', 'demo']

type Props = ScreenProps<{ Impersonate: ImpersonateParams; Dashboard: undefined }, 'Impersonate'>

/** Staff view a member's account. Anybody can send the link, so nothing happens before the press. */
export default function ImpersonateScreen({ navigation, route }: Props) {
  const { userId, adminToken, env } = route.params ?? {}
  const [linkedToken, setLinkedToken] = useState(adminToken)
  if (adminToken && adminToken !== linkedToken) setLinkedToken(adminToken)

  // The navigation's state is no place for a credential.
  useEffect(() => {
    if (adminToken) navigation.setParams({ adminToken: undefined })
  }, [adminToken, navigation])

  return <Form key={`${userId} ${env}`} {...{ navigation, route, linkedToken }} />
}

function Form({ navigation, route: { params }, linkedToken }: Props & { linkedToken?: string }) {
  const t = useT()
  const { environments } = useCountryApp()
  const currentEnv = useConfig().env
  // Whoever sends a link must not choose the host that staff once typed for "custom".
  const proposedEnv = environments.find((name) => name === params?.env && name !== 'custom') ?? currentEnv
  const { isLoggedIn } = useIsLoggedIn()
  const { check, enter } = useImpersonate()
  const form = useForm({
    initialValues: { userId: params?.userId ?? '', env: proposedEnv, token: '' },
    rules: {
      userId: (userId) => !/^[1-9]\d{0,14}$/.test(userId.trim()),
      token: (token) => !/^[!-~]+$/.test(linkedToken ?? token.trim()),
    },
    async onSubmit({ userId, env, token }) {
      const account = { userId: Number(userId), adminToken: linkedToken ?? token.trim(), env }
      await check(account)
      if (!navigation.isFocused()) return
      enter(account)
      if (isLoggedIn) navigation.reset({ routes: [{ name: 'Dashboard' }] })
    },
  })
  const { failure } = form
  const isRefused = isRefusal(failure)

  return (
    <SignInFrame title={t('app:loginAs.title')}>
      <Text color="grey800">{t('app:loginAs.explanation')}</Text>
      {isLoggedIn && <Alert variant="warning">{t('app:loginAs.endsSession')}</Alert>}
      <TextInput {...form.text('userId')} label={t('app:loginAs.userId')} inputMode="numeric" />
      <SelectInput
        {...form.field('env')}
        label={t('app:loginAs.env')}
        items={[...new Set([...OFFERED_ENVS, proposedEnv])].map((value) => ({
          value,
          label: getEnvName(value) || value,
        }))}
      />
      {!linkedToken && (
        <PasswordInput {...form.text('token')} label={t('app:loginAs.token')} autoComplete="off" />
      )}
      {failure ? (
        <Text role="alert" color="negative700">
          {t(isRefused ? 'app:loginAs.refused' : 'app:loginAs.failed')}
        </Text>
      ) : null}
      <VStack gap="$px8">
        <Button size="lg" disabled={!form.isValid} progress={form.isSending} onPress={form.submit}>
          {t('app:loginAs.confirm')}
        </Button>
        <Button variant="plain" onPress={() => navigation.goBack()}>
          {t('app:loginAs.cancel')}
        </Button>
      </VStack>
    </SignInFrame>
  )
}
