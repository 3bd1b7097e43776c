import { sampleRoutes } from '@test/routes/samples'
import { login } from './feature'

export const samples = sampleRoutes(login, {
  PasswordReset: { token: 'reset-1' },
})
