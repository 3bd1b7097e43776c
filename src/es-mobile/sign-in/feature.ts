import type { Feature } from '@/shared/common-mobile/app/feature'
import type { LoginRoute } from '@/shared/common-mobile/sign-in/feature'

export const login: Feature<LoginRoute> = {
  when: 'signedOut',
  routes: { Login: () => import('./EsLoginScreen') },
  links: [
    { name: 'loginLink', path: '/login', open: ({ loggedIn, navigate }) => loggedIn || navigate('Login') },
  ],
}
