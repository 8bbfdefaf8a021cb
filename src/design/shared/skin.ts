import type { ReactNode } from 'react';
import type { Icons } from './icons/createIcons';

/** A kit's colours by name. Components take names, never colour values. */
export type Palette<Name extends string> = Readonly<Record<Name, string>>;

/** What both kits need colours for. A shared component speaks of these only; each kit says which of its colours it is. */
export type Role =
  | 'text'
  | 'secondaryText'
  | 'menuText'
  /** Disabled texts, placeholders and the borders of fields. */
  | 'faint'
  | 'emphasis'
  | 'surface'
  | 'panel'
  | 'rule'
  | 'barRule'
  | 'accent'
  | 'accentPressed'
  | 'accentPale'
  | 'accentPalePressed'
  | 'link'
  | 'danger'
  | 'dangerPressed'
  | 'dangerFaint'
  | 'success'
  | 'star'
  | 'transparent'
  | 'overlay';

export type Skin<Name extends string> = {
  colors: Palette<Name>;
  roles: Readonly<Record<Role, Name>>;
  icons: Icons<Name>;
};

/** Every shared component is drawn in a skin, which its kit puts on it. */
export type Skinned<Name extends string> = { skin: Skin<Name> };

/**
 * Makes a kit's own form of a shared component, which stands in the kit's skin. It calls the component as a function, so
 * that hundreds of texts and boxes are not twice as many elements.
 */
export const dressIn =
  <Name extends string>(skin: Skin<Name>) =>
  <Props extends object>(component: (props: Props & Skinned<Name>) => ReactNode) => {
    const dressed = (props: Props): ReactNode => component({ ...props, skin });
    dressed.displayName = component.name;
    return dressed;
  };
