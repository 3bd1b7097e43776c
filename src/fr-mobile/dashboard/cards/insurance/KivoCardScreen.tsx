import { useState } from 'react'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useCurrentUser } from '@/api-sdk/fr/profile/user'
import { Alert, ListItem, Screen, VStack } from '@/design-system'
import { useToday } from '@/foundation/today'
import { textRecognition } from '@/platform/textRecognition'
import { getTpCardStatusNotification } from '../../../notifications/notificationRules'
import { getCoverPeriod } from '../../../policy/coverPeriod'
import { isMember } from '../../../policy/isMember'
import { hasAccessToTpCard } from '../../../policy/policyRules'
import { useNewCover } from '../../../policy/useNewCover'
import { useOpen, useT, type FrScreen } from '../../../typed'
import { CardView } from './CardView'
import { KivoCardAddToWalletButton } from './KivoCardAddToWalletButton'
import { KivoCardDetails } from './KivoCardDetails'
import { KivoCardNotification } from './KivoCardNotification'
import { KivoCardShare } from './share/KivoCardShare'
import { KivoCardShareEmailScanner } from './share/KivoCardShareEmailScanner'
import { useWalletPass } from './useWalletPass'

const KivoCardShareMode = { Scan: 'scan', Email: 'email' } as const
type KivoCardShareMode = (typeof KivoCardShareMode)[keyof typeof KivoCardShareMode]

export default function KivoCardDescription({ route }: FrScreen<'KivoCard'>) {
  const t = useT()
  const open = useOpen()
  const user = useCurrentUser()
  const policy = useUserPolicyQuery(user.id).data
  const member = useBeneficiariesQuery(user.id).data?.find((person) => isMember(person, user.id))
  const hasAccess = hasAccessToTpCard(policy, member)
  const isInactive = policy !== undefined && !hasAccess
  const { firstDay: startDate, state } = getCoverPeriod(policy, member, useToday())
  const willStart = hasAccess && state === 'toCome'
  const newCover = useNewCover()
  const notice = getTpCardStatusNotification(user.visibleNotifications)
  const pass = useWalletPass(user.id, { startNow: hasAccess && route.params?.addToWallet === true })
  const [share, setShare] = useState<{ mode: KivoCardShareMode; scannedEmail?: string }>()
  const openSheet = (scannedEmail?: string) => setShare({ mode: KivoCardShareMode.Email, scannedEmail })

  if (share?.mode === KivoCardShareMode.Scan && textRecognition)
    return (
      <KivoCardShareEmailScanner reader={textRecognition} onRead={openSheet} onClose={() => openSheet()} />
    )

  const shareButton = (
    <Screen.NavButton
      visual="Share"
      accessibilityLabel={t('app:kivoCardShareScreen.title')}
      onPress={() => openSheet()}
    />
  )
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        alwaysShowTitle
        title={t('app:kivoCardScreen.title')}
        leftItem={<Screen.BackButton />}
        rightItem={hasAccess && shareButton}
      />
      <Screen.ScrollView contentContainerStyle={{ paddingHorizontal: 16 }}>
        <VStack gap="$px16" sx={{ paddingTop: '$px16' }}>
          <CardView user={user} isInactive={isInactive || willStart} />
          {willStart && (
            <Alert variant="informative" description={t('app:kivoCardScreen.startsOn', { startDate })} />
          )}
          {isInactive && (
            <Alert
              variant="warning"
              description={
                newCover
                  ? t('app:kivoCardScreen.newCover', { startDate: newCover.startDate })
                  : t('app:kivoCardScreen.inactive')
              }
            />
          )}
          {notice && (
            <KivoCardNotification
              tpCardStatusNotification={notice}
              canUseDigitalVersion={hasAccess && !willStart}
            />
          )}
          {policy && hasAccess && <KivoCardAddToWalletButton {...pass} policy={policy} />}
        </VStack>
        {!isInactive && <KivoCardDetails willStart={willStart} />}
        {hasAccess && (
          <ListItem
            title={t('app:kivoCardStatusScreen.title')}
            decorProps={{ type: 'icon', visual: 'Mail', size: 'size32' }}
            onPress={open('KivoCardStatus', { isInRenewalPeriod: notice?.parameters?.isInRenewalPeriod })}
          />
        )}
      </Screen.ScrollView>
      {share && (
        <KivoCardShare
          scannedEmail={share.scannedEmail}
          onClose={() => setShare(undefined)}
          gotoScanScreen={textRecognition ? () => setShare({ mode: KivoCardShareMode.Scan }) : undefined}
        />
      )}
    </Screen.Container>
  )
}
