/*
 * Lays out the foot of a page in three kinds, from link columns with social and legal links down
 * to one assistance link and the rights line. The country from the localization picks the columns
 * and the legal links, whose texts are translation ids resolved at render. The host's Link
 * component is handed down through the parts to TextLink, which decides between it and opening an
 * address outside.
 */
import { StyleSheet, View } from 'react-native';
import { links } from '@/device/links';
import { Divider } from './Divider';
import { Flex } from './Flex';
import { assistanceLink, type FooterLink, footerColumnsOf, legalLinksOf } from './footerLinks';
import { MaxWidth80rem } from './MaxWidth';
import type { HostLink } from './PillLink';
import { Pressable } from './Pressable';
import { SocialLinks } from './SocialLinks';
import { Text } from './Text';
import type { TypographyKind } from './tokens';
import { useLocalization, useTranslate } from './translations';

type Host = { Link: HostLink };

export type FooterProps = Host & {
  /**
   * Only 'full' shows the social links, so videoChannelUrl has no effect with the other two.
   */
  kind?: 'full' | 'minimal' | 'support';
  /** The video channel is shown where its address is given. */
  videoChannelUrl?: string;
};

/** The foot of the public pages. */
export function Footer({ kind = 'full', Link, videoChannelUrl }: FooterProps) {
  // Legal ends with the rights line itself, so 'support', which leaves Legal out, has to add
  // Rights on its own. In 'full' the social links come first in the tree, and row-reverse puts
  // them to the right of the legal ones.
  return (
    <Flex role="contentinfo" background="grey025" pt={kind === 'full' ? 72 : 40} pb={40} px={24}>
      <MaxWidth80rem>
        {kind === 'full' && (
          <>
            <Columns Link={Link} />
            <Flex lgPt={24} pb={40}>
              <Divider colorName="grey050" />
            </Flex>
            <Flex mdDirection="row-reverse" wrap="wrap">
              <Flex mdAlign="flex-end" style={styles.half}>
                <SocialLinks videoChannelUrl={videoChannelUrl} />
              </Flex>
              <Flex pt={40} mdPt={0} style={styles.half}>
                <Legal Link={Link} />
              </Flex>
            </Flex>
          </>
        )}
        {kind === 'minimal' && <Legal Link={Link} />}
        {kind === 'support' && (
          <>
            <TextLink Link={Link} link={assistanceLink} kind="bodyXS" />
            <Rights />
          </>
        )}
      </MaxWidth80rem>
    </Flex>
  );
}

/**
 * Each column takes the full width, half or a quarter of it, by window size. Titles and hrefs
 * serve as keys, so titles must differ among a country's columns and hrefs within a column.
 */
function Columns({ Link }: Host) {
  const translate = useTranslate();
  const { country } = useLocalization();
  return (
    <Flex direction="row" wrap="wrap">
      {footerColumnsOf(country).map((column) => (
        <Flex key={column.title} basis="100%" mdBasis="50%" lgBasis="25%" pb={48}>
          <Text role="heading" kind="bodyMMedium" colorName="grey600" textTransform="uppercase">
            {translate({ id: column.title })}
          </Text>
          <Flex pt={8}>
            {column.links.map((link) => (
              <Flex key={link.href} pt={8} align="flex-start">
                <TextLink Link={Link} link={link} kind="bodyM" />
              </Flex>
            ))}
          </Flex>
        </Flex>
      ))}
    </Flex>
  );
}

/** Pages of the marketplace are the host's to open, other addresses are opened outside. */
function TextLink({ Link, link, kind }: Host & { link: FooterLink; kind: TypographyKind }) {
  const translate = useTranslate();
  // The text is a translation id, not the words to show.
  const { href, rel, target, text } = link;
  const content = (
    <Text kind={kind} colorName="grey600" link>
      {translate({ id: text })}
    </Text>
  );
  return href.startsWith('http') ? (
    <Pressable role="link" labelledByText onPress={() => links.open(href)}>
      {content}
    </Pressable>
  ) : (
    <Link to={href} rel={rel} target={target}>
      {content}
    </Link>
  );
}

/**
 * The dot sits in the same row as the link after it, so the two wrap together: three links give
 * "A", " · B" and " · C". The first link has none.
 */
function Legal({ Link }: Host) {
  const { country } = useLocalization();
  return (
    <>
      <Flex direction="row" wrap="wrap">
        {legalLinksOf(country).map((link, index) => (
          <View key={link.href} style={styles.legalLink}>
            {index > 0 && (
              <Text kind="bodyXS" colorName="grey600">
                {' · '}
              </Text>
            )}
            <TextLink Link={Link} link={link} kind="bodyXS" />
          </View>
        ))}
      </Flex>
      <Flex pt={16} lgPt={0}>
        <Rights />
      </Flex>
    </>
  );
}

function Rights() {
  const translate = useTranslate();
  // The sentence is stored in two parts, ids ending in .0 and .1, because the sign and the year go
  // between them. The year comes from the device's clock at each render.
  const [name, rights] = [0, 1].map((part) => translate({ id: `footer.allRightsReserved.${part}` }));
  return (
    <Text kind="bodyXS" colorName="grey600">
      {`${name} © ${new Date().getFullYear()} - ${rights}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  half: { minWidth: '50%' },
  legalLink: { flexDirection: 'row' },
});
