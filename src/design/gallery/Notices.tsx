/*
 * Shows messages and small status parts: inline notices, markdown text, placeholders and ratings.
 * Shared constants carry the content, and the markup varies only the props being compared. Nothing
 * here holds state, and the notices' actions do nothing when pressed.
 */
import { noop } from '@/services/primitives/noop';
import { Flex } from '../kelvora-ui/Flex';
import { Inline } from '../kelvora-ui/Inline';
import { MarkdownText } from '../kelvora-ui/MarkdownText';
import { OnlineNow } from '../kelvora-ui/OnlineNow';
import { Rating } from '../kelvora-ui/Rating';
import { Shimmer } from '../kelvora-ui/Shimmer';
import { MarkdownText as ToolkitMarkdownText } from '../ui-toolkit/MarkdownText';
import { Rating as ToolkitRating } from '../ui-toolkit/Rating';
import { Specimen } from './Specimen';

/**
 * Each kind draws two notices, high emphasis with an idle action and low emphasis with a loading
 * one, so four kinds give eight.
 */
const kinds = ['error', 'neutral', 'success', 'warning'] as const;
/**
 * One string mixes three kinds of markers, and both kits render it, so differences between their
 * parsers show up directly.
 */
const text = 'Ricevi **fino a 5 preventivi**, _gratis_ e ~senza impegno~.';
const notice = { title: 'La verifica è necessaria', subtitle: 'Ti mandiamo un codice al numero che ci hai dato.' };
/**
 * The const assertion keeps kind as a literal. The fifth rating sets kind after the spread and so
 * replaces inline with column. The toolkit's rating names its count reviewCount, so it gets its
 * own props.
 */
const rating = { rating: 3.7, reviewsCount: 1234, kind: 'inline' } as const;

export function Notices() {
  // Shimmer is given no size; the surrounding box sets it. A radius of 20 on a box of 40 by 40
  // makes a circle.
  return (
    <>
      <Specimen title="Inline">
        {kinds.map((kind) => (
          <Flex key={kind} style={{ width: 320, gap: 12 }}>
            <Inline {...notice} kind={kind} emphasis="high" action={{ title: 'Verifica', onPress: noop }} />
            <Inline
              {...notice}
              kind={kind}
              emphasis="low"
              action={{ title: 'Verifica', onPress: noop, loading: true }}
            />
          </Flex>
        ))}
      </Specimen>
      <Specimen title="MarkdownText" column>
        <MarkdownText>{text}</MarkdownText>
        <ToolkitMarkdownText kind="bodyS">{text}</ToolkitMarkdownText>
      </Specimen>
      <Specimen title="Shimmer, OnlineNow">
        <Flex style={{ width: 300, height: 24 }}>
          <Shimmer />
        </Flex>
        <Flex borderRadius={20} style={{ width: 40, height: 40 }}>
          <Shimmer />
        </Flex>
        <OnlineNow />
      </Specimen>
      <Specimen title="Rating">
        <Rating {...rating} summary="no-summary" reviewsKind="text" stars={5} />
        <Rating {...rating} summary="minimal" reviewsKind="text" stars={1} />
        <Rating {...rating} summary="minimal" reviewsKind="minimal" stars={5} />
        <Rating {...rating} summary="text" reviewsKind="minimal" stars={5} />
        <Rating {...rating} kind="column" summary="minimal" reviewsKind="text" stars={5} />
        <ToolkitRating kind="compact" rating={4.75} reviewCount={12} />
      </Specimen>
    </>
  );
}
