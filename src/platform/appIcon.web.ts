import type { AppIcon } from './appIcon'

/** The page's icon, in its tab and on a bookmark. public/index.html brings it back at the next start. */
export const appIcon: AppIcon = {
  async set(name) {
    const picture = new Image()
    picture.src = name ? `/app-icons/${name}.svg` : '/logo.svg'
    await picture.decode()
    document.querySelector<HTMLLinkElement>('link[rel=icon]')!.href = picture.src
  },
}
