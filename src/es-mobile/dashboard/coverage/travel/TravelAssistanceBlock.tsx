import { Box, Button, List, ListItem, showToast } from '@/design-system'
import { links } from '@/platform/links'
import { useEsConfig } from '../../../config'
import { formatSpanishPhoneNumber } from '../../../formats/phoneNumbers'
import { ChatWithUs } from '../../../support/ChatWithUs'
import { useT } from '../../../typed'

export function TravelAssistanceBlock() {
  const t = useT()
  const { TRAVEL_ASSISTANCE_NUMBER: number, TRAVEL_ASSISTANCE_URL: claimsPage } = useEsConfig()

  async function reach(address: string, contact = address) {
    if (await links.open(address)) return
    showToast({ variant: 'negative', message: t('app:travelAssistance.cannotOpen', { contact }) })
  }

  return (
    <Box>
      {number ? (
        <Button icon="Phone" onPress={() => reach(`tel:${number}`, formatSpanishPhoneNumber(number))}>
          {t('app:travelAssistance.callButton', { phoneNumber: formatSpanishPhoneNumber(number) })}
        </Button>
      ) : (
        <ChatWithUs variant="list" text={t('app:travelAssistance.title')} />
      )}
      {claimsPage ? (
        <>
          <List.Header title={t('app:travelAssistance.alreadyPaid.title')} />
          <ListItem
            title={t('app:travelAssistance.alreadyPaid.buttonText')}
            subtitle={t('app:travelAssistance.alreadyPaid.keep')}
            decorProps={{ type: 'emojicon', visual: 'EmojiconDoc', size: 'size40' }}
            onPress={() => reach(claimsPage)}
          />
        </>
      ) : null}
    </Box>
  )
}
