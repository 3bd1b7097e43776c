import { sampleRoutes } from '@test/routes/samples'
import { appIconChoice } from './feature'

export const samples = sampleRoutes(appIconChoice, {
  ChangeAppIconModal: { icons: ['default', 'MoveBetter'] },
})
