/*
 * Shows the page bodies, the tabs with a long list, and a modal layout with a footer, all filled
 * with made-up data. The chosen tab is state of KitBodies: TabsBarTop reports a change, the key is
 * stored, and the scene for each route is looked up by its key. The list keeps its own refreshing
 * state, and buttons that need no result get ignore.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { ModalBodyColumn, ModalBodyScrollView } from '../bodies/ModalBodyScrollView';
import { PageBodyError, PageBodyErrorNoPermission, PageBodyErrorNotFound } from '../bodies/PageBodyError';
import { PageBodyFlatList } from '../bodies/PageBodyFlatList';
import { PageBodyLoader } from '../bodies/PageBodyLoader';
import { PageBodyNoData } from '../bodies/PageBodyNoData';
import { PageBodySearchNoResults } from '../bodies/PageBodySearchNoResults';
import { TabsBarTop } from '../bodies/TabsBarTop';
import { ButtonBigPrimary } from '../buttons/ButtonBigPrimary';
import { ButtonFullUser } from '../buttons/ButtonFull';
import { ButtonsFooterWrapper } from '../buttons/ButtonsFooterWrapper';
import { BUTTON_FULL_WITH_PHOTO_HEIGHT } from '../layout/sizes';
import type { ListRowProps } from '../lists/ListPaged';
import { SectionGroupInputText } from '../sections/SectionGroupInputText';
import { ignore, KitSection } from './KitSection';

interface Person {
  id: string;
  name: string;
}

/**
 * Index 6 starts the six names again and gives 'Amir 7' with id '6', so names stay unique through
 * their number while ids count from zero.
 */
const people: readonly Person[] = Array.from({ length: 5000 }, (_, index) => ({
  id: String(index),
  name: `${['Amir', 'Clara', 'Elif', 'Jonas', 'Leo', 'Nora'][index % 6]} ${index + 1}`,
}));
/**
 * Each key needs an entry of the same name in scenes. That record is typed by plain strings, so
 * the compiler won't notice a missing one and the tab would be empty.
 */
const tabs = [
  { key: 'companies', title: 'Companies' },
  { key: 'members', title: 'Members' },
  { badge: 3, key: 'requests', title: 'Requests' },
] as const;

/**
 * Gives each sample a bounded height, so that a body which stretches to its parent has something
 * to fill on a page that stacks many of them.
 */
const Frame = ({ children }: { children: ReactNode }) => <View style={{ height: 620 }}>{children}</View>;

const renderPerson = ({ isBorderBottom, item }: ListRowProps<Person>) => (
  <ButtonFullUser isBorderBottom={isBorderBottom} label={item.name} onTap={ignore} />
);

function People() {
  const [refreshing, setRefreshing] = useState(false);
  // Nothing is loaded: the indicator is on for two seconds and the same people stay in the list.
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => setRefreshing(false), 2000);
  };
  return (
    <PageBodyFlatList
      getRowHeight={() => BUTTON_FULL_WITH_PHOTO_HEIGHT}
      items={people}
      onRefresh={refresh}
      refreshing={refreshing}
      renderRow={renderPerson}
    />
  );
}

/**
 * The elements are created once, when the module loads, but the refreshing state of People belongs
 * to its mounted instance.
 */
const scenes: Record<string, ReactNode> = {
  companies: <PageBodyNoData text="Companies of this location appear here." title="No Companies" />,
  members: <People />,
  requests: <PageBodyLoader description="Payment is processing..." />,
};

export function KitBodies() {
  // Has to be the key of one of the tabs; this one opens on the long list.
  const [tabKey, setTabKey] = useState('members');
  return (
    <KitSection title="Bodies and lists">
      <Frame>
        <TabsBarTop
          onTabChange={({ tab }) => setTabKey(tab.key)}
          renderScene={({ route }) => scenes[route.key]}
          tabKey={tabKey}
          tabs={tabs}
        />
      </Frame>
      <Frame>
        <PageBodyError onRetry={ignore} text="Couldn't show rooms. Check the internet and try again." />
      </Frame>
      <Frame>
        <PageBodyErrorNotFound onReturnToHomeTap={ignore} text="This room may not exist or may have been removed." />
      </Frame>
      <Frame>
        <PageBodyErrorNoPermission />
      </Frame>
      <Frame>
        <PageBodySearchNoResults />
      </Frame>
      <Frame>
        <ModalBodyColumn>
          <ModalBodyScrollView>
            <SectionGroupInputText header="Memo" onChange={ignore} placeholder="Memo" value="" />
          </ModalBodyScrollView>
          <ButtonsFooterWrapper>
            <ButtonBigPrimary label="Book" onTap={ignore} />
          </ButtonsFooterWrapper>
        </ModalBodyColumn>
      </Frame>
    </KitSection>
  );
}
