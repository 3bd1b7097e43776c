import { installCrypto } from '@/platform/crypto'
import { splash } from '@/platform/splash'
import { receiveBackgroundPushes } from '@/shared/common-mobile/notifications/backgroundEvents'
import { removeTemporaryFiles } from './removeTemporaryFiles'

// Before any other module: the store's key and the encryption need secure random values.
installCrypto()
splash.keep()
receiveBackgroundPushes()
void removeTemporaryFiles()
