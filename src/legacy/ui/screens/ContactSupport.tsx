/*
 * Takes the address of the contact form from the store and clones its child with it, so the child
 * keeps its own text and look.
 */
import { cloneElement, type ReactElement } from 'react';
import { pagesRouteSelector } from '../../model/selectors/staticPages';
import { useSelector } from '../../model/storeBindings';
import { targets } from '../../routes/routeConstants';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';

const selectPage = pagesRouteSelector();

type Props = { children: ReactElement<{ href?: string; target?: string }> };

/** Makes a text that can be pressed lead to the support's contact form. */
export const ContactSupport = DisplayNameHoC('Organism.ContactSupport')(({ children }: Props) => {
  const href = useSelector((state) => selectPage(state, { name: 'faqContactForm' }));
  // The clone's `href` and `target` replace those the child had, even where the address is
  // undefined.
  return cloneElement(children, { href, target: targets.BLANK });
});
