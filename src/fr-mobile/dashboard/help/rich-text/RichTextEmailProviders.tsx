import { Box, ListItem } from '@/design-system'
import { links } from '@/platform/links'
import { LinkType } from '../content'

const { SignUp, RecoverEmail, ResetPassword } = LinkType

const providers: Record<string, Record<LinkType, string>> = {
  Gmail: {
    [SignUp]: 'https://accounts.google.com/signup',
    [RecoverEmail]: 'https://accounts.google.com/signin/usernamerecovery',
    [ResetPassword]: 'https://accounts.google.com/signin/recovery',
  },
  Outlook: {
    [SignUp]: 'https://signup.live.com',
    [RecoverEmail]: 'https://account.live.com/username/recover',
    [ResetPassword]: 'https://account.live.com/password/reset',
  },
  Yahoo: {
    [SignUp]: 'https://login.yahoo.com/account/create',
    [RecoverEmail]: 'https://login.yahoo.com/forgot',
    [ResetPassword]: 'https://login.yahoo.com/forgot',
  },
  Orange: {
    [SignUp]: 'https://login.orange.fr',
    [RecoverEmail]: 'https://login.orange.fr',
    [ResetPassword]: 'https://login.orange.fr',
  },
}

/** Each provider's own page for creating or recovering a mailbox. */
export function RichTextEmailProviders({ linkType }: { linkType?: LinkType }) {
  if (!linkType || !Object.values(LinkType).includes(linkType)) return null
  return (
    <Box>
      {Object.entries(providers).map(([name, pages]) => (
        <ListItem
          key={name}
          role="link"
          size="md"
          variant="action"
          title={name}
          decorProps={{ type: 'icon', visual: 'Mail' }}
          onPress={() => void links.openInBrowser(pages[linkType])}
        />
      ))}
    </Box>
  )
}
