/*
 * Sets up the general search field for tag suggestions: it fixes the form, the field and the
 * route, and leaves focus, blur and what a search does to the caller. The caller's props are
 * spread first, so the fixed ones win.
 */
import type { ComponentProps } from 'react';
import { fields } from '../../constants/fields';
import { forms } from '../../constants/forms';
import { Column, Row } from '../layout/boxes';
import { useViewSize } from '../layout/useViewSize';
import { colors } from '../theme/colors';
import { SearchBar as Template } from './template/SearchBar';

type Props = Pick<ComponentProps<typeof Template>, 'autoFocus' | 'onBlur' | 'onSearch'>;

/** The band on which customers look for a service. */
export const SearchBar = (props: Props) => {
  // The two sizes decide different things: a large viewport narrows the field to 75% of the band,
  // while a medium one chooses `hero` over `minimal`.
  const { viewportIsLarge, viewportIsMedium } = useViewSize();
  return (
    <Row style={{ backgroundColor: colors.lightBlue100, padding: 16, zIndex: 10 }}>
      <Column basis={viewportIsLarge ? '75%' : '100%'} grow={0}>
        <Template
          {...props}
          borderColor="blue100"
          fieldName={fields.TAGS_SUGGESTIONS}
          formName={forms.SEARCHBAR}
          mode={viewportIsMedium ? 'hero' : 'minimal'}
          placeholderId="global.forms.searchbar.placeholder"
          routeDomain="suggestions"
          routeName="TAGS"
          suggestionsLabelId="searchbar.generic.suggestion.service"
        />
      </Column>
    </Row>
  );
};
