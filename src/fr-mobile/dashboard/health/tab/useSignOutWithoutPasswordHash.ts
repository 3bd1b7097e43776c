import { useEffect } from 'react'
import { useAuthHelpers, useCamelCaseApi } from '@/api-sdk/core'
import { canDerive } from '@/encryption/derivePasswordHashes'
import { KEY_ALGORITHM } from '@/encryption/endpoints'
import { passwordHashes } from '@/encryption/passwordHashes'
import { useLatest } from '@/foundation/hooks'
import { Logger } from '@/foundation/logger'
import { useIsLoggedIn } from '@/shared/common-mobile/session/LoginContext'
import { useT } from '../../../typed'

/**
 * Only a sign-in gives the hash that opens the member's keys. It is looked for once, when the tab first shows:
 * later it is absent only for a moment, while one member gives way to the next.
 */
export function useSignOutWithoutPasswordHash() {
  const t = useT()
  const authHelpers = useAuthHelpers()
  const api = useCamelCaseApi()
  const { loseSession } = useIsLoggedIn()

  const signOutMember = useLatest(() => {
    if (authHelpers.superview || !authHelpers.loggedIn()) return
    Logger.info('User has not set a password hash and is using internal encryption, force logout.', {
      userId: authHelpers.currentUserID(),
    })
    loseSession(t('app:healthTab.logInAgain'))
  })

  useEffect(() => {
    async function check() {
      const { current } = await passwordHashes.load()
      // Without a way to derive one, another sign-in would bring none either.
      if (!current && canDerive(await api.get(KEY_ALGORITHM))) signOutMember.current()
    }
    // A storage that can't be read right now may well hold the hash.
    check().catch((error) => Logger.error('Could not read the password hashes', { error }))
  }, [api, signOutMember])
}
